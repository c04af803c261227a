import { createContext, use, useRef, useState, type ReactNode, type RefObject } from 'react';

type Focusable = RefObject<{ focus: () => void } | null>;

/** What the parts of a workout screen share: the keyboard's accessory, and whether the videos hold still. */
export interface LocalWorkoutContextValue {
  isHideKeyboardButtonDisplayed: boolean;
  isCompleteButtonDisplayed: boolean;
  isNextButtonDisplayed: boolean;
  /** Focuses the input that was last named as the next one. */
  nextButtonAction: () => void;
  setNextInputRef: (input: Focusable) => void;
  /** How the focused input completes its set. */
  completeButtonAction?: () => void;
  setCompleteButtonAction: (action: () => void) => void;
  toggleHideKeyboardButton: (isDisplayed: boolean) => void;
  toggleCompleteButton: (isDisplayed: boolean) => void;
  toggleNextButton: (isDisplayed: boolean) => void;
  /** A menu, a rest or the countdown covers the exercise: its video holds. */
  isUiPaused: boolean;
  setIsUiPaused: (isPaused: boolean) => void;
}

type Actions = Pick<
  LocalWorkoutContextValue,
  | 'setNextInputRef'
  | 'setCompleteButtonAction'
  | 'toggleHideKeyboardButton'
  | 'toggleCompleteButton'
  | 'toggleNextButton'
  | 'setIsUiPaused'
>;

const LocalWorkoutContext = createContext<Partial<LocalWorkoutContextValue>>({});
const LocalWorkoutActionsContext = createContext<Partial<Actions>>({});

export function LocalWorkoutProvider({ children }: { children: ReactNode }) {
  const [isHideKeyboardButtonDisplayed, toggleHideKeyboardButton] = useState(false);
  const [isCompleteButtonDisplayed, toggleCompleteButton] = useState(false);
  const [isNextButtonDisplayed, toggleNextButton] = useState(false);
  const [completeButtonAction, setCompleteButtonAction] = useState<() => void>();
  const [isUiPaused, setIsUiPaused] = useState(false);
  const nextInput = useRef<Focusable>(undefined);

  const [actions] = useState<Actions>(() => ({
    setNextInputRef: (input) => {
      nextInput.current = input;
    },
    setCompleteButtonAction: (action) => setCompleteButtonAction(() => action),
    toggleHideKeyboardButton,
    toggleCompleteButton,
    toggleNextButton,
    setIsUiPaused,
  }));
  const value: LocalWorkoutContextValue = {
    ...actions,
    isHideKeyboardButtonDisplayed,
    isCompleteButtonDisplayed,
    isNextButtonDisplayed,
    nextButtonAction: () => nextInput.current?.current?.focus(),
    completeButtonAction,
    isUiPaused,
  };
  return (
    <LocalWorkoutActionsContext value={actions}>
      <LocalWorkoutContext value={value}>{children}</LocalWorkoutContext>
    </LocalWorkoutActionsContext>
  );
}

/** Empty outside a workout screen: test a member before calling it. */
export const useLocalWorkoutContext = () => use(LocalWorkoutContext);

/** For what only tells the others something, such as the many rows of a list: they don't redraw when it changes. */
export const useLocalWorkoutActions = () => use(LocalWorkoutActionsContext);
