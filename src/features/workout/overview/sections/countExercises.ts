import type { CircuitEntry } from '../../workoutSession';

export const countExercises = (circuits: CircuitEntry[]) =>
  circuits.reduce((count, { circuit }) => count + circuit.circuitExercises.length, 0);
