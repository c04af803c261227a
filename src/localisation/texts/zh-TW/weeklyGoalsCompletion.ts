export const weeklyGoalsCompletion = {
  title: '恭喜妳，\n{{firstName}}！',
  workoutsCompleted: '次訓練\n已完成',
  activeMinutes: '分鐘\n運動時間',
  subtitle: '達成每週目標',
  cheerMessage: '繼續保持，妳超棒的！',
} as const;
