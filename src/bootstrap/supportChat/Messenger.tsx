import { Conversation } from './Conversation';
import { useMessenger } from './displayMessenger';

/** The conversation with the support team, above everything else. */
export function Messenger() {
  const shown = useMessenger((state) => state.shown);
  return shown && <Conversation isNew={shown === 'new'} close={() => useMessenger.setState({ shown: null })} />;
}
