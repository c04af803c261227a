import { create } from 'zustand';

/** Of the meal that she has saved last: the list beneath its form shows it. */
export const useSavedDay = create<{ date?: Date }>()(() => ({}));
