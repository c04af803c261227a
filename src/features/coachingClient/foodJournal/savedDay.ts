import { create } from 'zustand';

/** Date of the meal that was saved last. A food journal that is open behind the form changes to that day. */
export const useSavedDay = create<{ date?: Date }>()(() => ({}));
