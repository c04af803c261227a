import { createContext, useContext } from 'react';

export const RowEntrance = createContext(true);

/** Whether this row may slide in. Those that a list adds as she scrolls are in place before she sees them. */
export const useRowEntrance = () => useContext(RowEntrance);
