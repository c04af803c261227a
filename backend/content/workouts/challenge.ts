import type { Workout } from '../types';
import { reps, time } from './slots';

export const challenge: Workout[] = [
  {
    slug: 'challenge-legs', type: 'GENERIC', level: 1,
    title: { en: 'Day of Legs', zh: '練腿日' },
    description: { en: '<p>We begin with the biggest muscles, because they give back the most energy.</p>', zh: '<p>從最大的肌肉開始，因為它們回饋的能量最多。</p>' },
    trainer: 'ines', categories: ['challenge'], areas: ['lower-body'],
    estimatedDuration: 9, actualDuration: 10, equipment: [], image: 'workout-challenge-legs',
    circuits: [{ position: 0, slots: [reps('bodyweight-squat', [15, 15, 15], 15), reps('curtsy-lunge', [12, 12, 12], 15), reps('calf-raise', [20, 20, 20], 45, 0)] }],
    timesDone: 611, createdAt: '2025-11-03T08:00:00.000Z',
  },
  {
    slug: 'challenge-core', type: 'GENERIC', level: 1,
    title: { en: 'Day of Core', zh: '核心日' },
    description: { en: '<p>Slow and precise. Ten minutes that change how you stand in a queue.</p>', zh: '<p>慢而準確。十分鐘，改變妳排隊時的站姿。</p>' },
    trainer: 'lian', categories: ['challenge'], areas: ['abs'],
    estimatedDuration: 8, actualDuration: 0, equipment: [], image: 'workout-challenge-core',
    circuits: [{ position: 0, slots: [reps('dead-bug', [10, 10, 10], 15), time('side-plank', [30, 30, 30], 15), reps('bicycle-crunch', [20, 20, 20], 40, 0)] }],
    timesDone: 588, createdAt: '2025-11-03T08:10:00.000Z',
  },
  {
    slug: 'challenge-breathe', type: 'RECOVERY', level: 1,
    title: { en: 'Day of Breath', zh: '呼吸日' },
    description: { en: '<p>A soft class in the middle of the first stretch. It counts just as much.</p>', zh: '<p>第一段的中間來一堂柔和的課，一樣算數。</p>' },
    trainer: 'lian', categories: ['challenge', 'recovery'], areas: ['full-body'],
    estimatedDuration: 10, actualDuration: 10, equipment: ['mat'], image: 'workout-challenge-breathe', video: 'video-challenge-breathe',
    circuits: [], timesDone: 560, createdAt: '2025-11-03T08:20:00.000Z',
  },
  {
    slug: 'challenge-arms', type: 'GENERIC', level: 1,
    title: { en: 'Day of Arms', zh: '手臂日' },
    description: { en: '<p>A chair, a floor and your own weight. Shake your arms out between rounds.</p>', zh: '<p>一張椅子、一塊地板、自己的體重。回合之間甩甩手臂。</p>' },
    trainer: 'yuna', categories: ['challenge'], areas: ['upper-body'],
    estimatedDuration: 8, actualDuration: 9, equipment: ['chair'], image: 'workout-challenge-arms',
    circuits: [{ position: 0, slots: [reps('triceps-dip', [8, 8, 10], 20), reps('knee-push-up', [8, 8, 8], 20), reps('superman', [8, 8, 8], 45, 0)] }],
    timesDone: 533, createdAt: '2025-11-03T08:30:00.000Z',
  },
  {
    slug: 'challenge-energy', type: 'VIDEO', level: 2,
    title: { en: 'Day of Energy', zh: '活力日' },
    description: { en: '<p>Short bursts, loud music. Today you are allowed to sweat on the floor.</p>', zh: '<p>短時間衝刺，音樂開大聲。今天允許汗滴在地板上。</p>' },
    trainer: 'ines', categories: ['challenge', 'cardio'], areas: ['full-body'],
    estimatedDuration: 10, actualDuration: 10, equipment: [], image: 'workout-challenge-energy', video: 'video-challenge-energy',
    circuits: [],
    timesDone: 502, createdAt: '2025-11-03T08:40:00.000Z',
  },
  {
    slug: 'challenge-balance', type: 'GENERIC', level: 1,
    title: { en: 'Day of Balance', zh: '平衡日' },
    description: { en: '<p>Wobbling is the exercise. Stand near a wall and smile about it.</p>', zh: '<p>搖搖晃晃就是訓練本身。站在牆邊，笑著做。</p>' },
    trainer: 'noor', categories: ['challenge'], areas: ['lower-body', 'abs'],
    estimatedDuration: 10, actualDuration: 11, equipment: [], image: 'workout-challenge-balance',
    circuits: [{ position: 0, slots: [reps('single-leg-deadlift', [12, 12, 12], 20), reps('bird-dog', [10, 10, 10], 20), reps('side-lying-leg-lift', [16, 16, 16], 40, 0)] }],
    timesDone: 487, createdAt: '2025-11-03T08:50:00.000Z',
  },
  {
    slug: 'challenge-finish', type: 'GENERIC', level: 2,
    title: { en: 'The Bright Finish', zh: '閃亮終點' },
    description: { en: '<p>One exercise from every day, and then a bow. You earned it.</p>', zh: '<p>每一天各選一個動作，最後鞠個躬。這是妳應得的。</p>' },
    trainer: 'ines', categories: ['challenge'], areas: ['full-body'],
    estimatedDuration: 13, actualDuration: 0, equipment: ['chair'], image: 'workout-challenge-finish',
    circuits: [
      {
        position: 0,
        slots: [
          reps('bodyweight-squat', [15, 15, 15], 10),
          reps('triceps-dip', [8, 8, 8], 10),
          reps('bicycle-crunch', [20, 20, 20], 10),
          reps('single-leg-deadlift', [10, 10, 10], 10),
          time('jumping-jack', [40, 40, 40], 45, 0),
        ],
      },
    ],
    timesDone: 466, createdAt: '2025-11-03T09:00:00.000Z',
  },
];
