import type { Slot, Workout } from './types';

const slot = (type: Slot['type'], exercise: string, counts: number[], restBetweenSets: number, restAfterLastSet: number): Slot => ({
  exercise,
  type,
  sets: counts.map((reps) => ({ reps })),
  restBetweenSets,
  restAfterLastSet,
  swappable: true,
});

/** A circuit is played in rounds: the first set of every exercise, then the second, and so on. */
const reps = (exercise: string, counts: number[], restBetweenSets = 0, restAfterLastSet = restBetweenSets) =>
  slot('REPS', exercise, counts, restBetweenSets, restAfterLastSet);

const time = (exercise: string, seconds: number[], restBetweenSets = 0, restAfterLastSet = restBetweenSets) =>
  slot('TIME', exercise, seconds, restBetweenSets, restAfterLastSet);

const lastSetToFailure = (s: Slot): Slot => ({
  ...s,
  sets: s.sets.map((set, index) => (index === s.sets.length - 1 ? { ...set, toFailure: true } : set)),
});

const fixed = (s: Slot): Slot => ({ ...s, swappable: false });

const warmups: Workout[] = [
  {
    slug: 'warm-up-full-body', type: 'GENERIC', level: 1,
    title: { en: 'Wake Everything Up', zh: '全身暖開' },
    description: {
      en: '<p>Two small rounds: first the joints, then the pulse.</p>',
      zh: '<p>兩個小回合：先活動關節，再讓心跳加快。</p>',
    },
    trainer: 'ines', categories: ['warm-up'], areas: ['full-body'],
    estimatedDuration: 4, actualDuration: 0, equipment: ['mat'], image: 'workout-warm-up-full-body',
    circuits: [
      { position: 0, slots: [fixed(time('arm-circles', [30])), fixed(time('cat-cow', [40])), fixed(time('lunge-rotation', [40], 0, 5))] },
      { position: 1, slots: [fixed(time('step-touch', [30, 30])), fixed(time('jumping-jack', [20, 20], 5, 10))] },
    ],
    timesDone: 0, createdAt: '2025-01-06T08:00:00.000Z',
  },
  {
    slug: 'warm-up-lower-body', type: 'GENERIC', level: 1,
    title: { en: 'Ready Legs', zh: '腿部暖身' },
    description: {
      en: '<p>Loosen your hips and remind your glutes that they are needed.</p>',
      zh: '<p>鬆開髖部，提醒臀部等一下要上工。</p>',
    },
    trainer: 'yuna', categories: ['warm-up'], areas: ['lower-body'],
    estimatedDuration: 2, actualDuration: 0, equipment: ['mat'], image: 'workout-warm-up-lower-body',
    circuits: [
      {
        position: 0,
        slots: [fixed(time('hip-circles', [30])), fixed(reps('bodyweight-squat', [10])), fixed(reps('glute-bridge', [12])), fixed(reps('inchworm', [5], 0, 10))],
      },
    ],
    timesDone: 0, createdAt: '2025-01-06T08:10:00.000Z',
  },
  {
    slug: 'warm-up-upper-body', type: 'GENERIC', level: 1,
    title: { en: 'Open Shoulders', zh: '肩膀暖身' },
    description: {
      en: '<p>Three easy moves so that your shoulders glide before they lift.</p>',
      zh: '<p>三個輕鬆動作，讓肩膀先順暢，再出力。</p>',
    },
    trainer: 'yuna', categories: ['warm-up'], areas: ['upper-body'],
    estimatedDuration: 2, actualDuration: 0, equipment: ['mat'], image: 'workout-warm-up-upper-body',
    circuits: [
      { position: 0, slots: [fixed(time('arm-circles', [40])), fixed(reps('cat-cow', [8])), fixed(reps('inchworm', [5], 0, 10))] },
    ],
    timesDone: 0, createdAt: '2025-01-06T08:20:00.000Z',
  },
];

const explore: Workout[] = [
  {
    slug: 'strong-start', type: 'GENERIC', level: 1,
    title: { en: 'Strong Start', zh: '從零開始變強' },
    description: {
      en: '<p>Your first full workout: five moves that everything else builds on. Rest as long as the clock gives you, there is no prize for hurrying.</p>',
      zh: '<p>你的第一堂完整訓練：五個動作，是之後一切的基礎。時鐘給你多久就休息多久，趕快做完沒有獎品。</p>',
    },
    trainer: 'yuna', categories: ['workouts'], areas: ['full-body'],
    estimatedDuration: 15, actualDuration: 16, equipment: ['mat'], image: 'workout-strong-start',
    warmup: 'warm-up-full-body',
    circuits: [
      { position: 0, slots: [reps('bodyweight-squat', [12, 12, 12], 30, 45), reps('knee-push-up', [8, 8, 8], 30, 60)] },
      { position: 1, slots: [reps('glute-bridge', [15, 15, 15], 20, 30), reps('bird-dog', [10, 10, 10], 20, 30), time('forearm-plank', [20, 20, 20], 30, 0)] },
    ],
    timesDone: 2841, createdAt: '2025-01-13T08:00:00.000Z',
  },
  {
    slug: 'lunch-break-legs', type: 'GENERIC', level: 1,
    title: { en: 'Lunch-Break Legs', zh: '午休練腿' },
    description: {
      en: '<p>No mat, no shower needed, no jumping over the heads of the people below. Just legs that will thank you on the stairs.</p>',
      zh: '<p>不用墊子、不用沖澡，也不會吵到樓下的同事。只有爬樓梯時會感謝你的雙腿。</p>',
    },
    bodyFocus: { en: 'Thighs, glutes and calves', zh: '大腿、臀部與小腿' },
    trainer: 'yuna', categories: ['workouts'], areas: ['lower-body'],
    estimatedDuration: 10, actualDuration: 0, equipment: [], image: 'workout-lunch-break-legs',
    circuits: [
      {
        position: 0,
        slots: [reps('bodyweight-squat', [12, 12, 15], 10), reps('reverse-lunge', [12, 12, 12], 10), reps('calf-raise', [15, 15, 20], 10), time('wall-sit', [30, 30, 40], 30, 0)],
      },
    ],
    timesDone: 1967, createdAt: '2025-02-03T08:00:00.000Z',
  },
  {
    slug: 'ten-minute-core', type: 'GENERIC', level: 2,
    title: { en: 'Ten-Minute Core', zh: '十分鐘核心' },
    description: {
      en: '<p>Forty seconds of work, fifteen to breathe. Two rounds and you are done before the kettle is cold.</p>',
      zh: '<p>動 40 秒，喘 15 秒。兩輪做完，水壺都還沒涼。</p>',
    },
    bodyFocus: { en: 'Abs and waist', zh: '腹部與腰側' },
    trainer: 'ines', categories: ['workouts'], areas: ['abs'],
    estimatedDuration: 9, actualDuration: 10, equipment: ['mat'], image: 'workout-ten-minute-core',
    circuits: [
      {
        position: 0,
        slots: [
          time('dead-bug', [40, 40], 15),
          time('bicycle-crunch', [40, 40], 15),
          time('side-plank', [40, 40], 15),
          time('leg-lower', [40, 40], 15),
          time('russian-twist', [40, 40], 15, 0),
        ],
      },
    ],
    timesDone: 3320, createdAt: '2025-02-17T08:00:00.000Z',
  },
  {
    slug: 'desk-reset', type: 'GENERIC', level: 1,
    title: { en: 'Desk Reset', zh: '辦公椅大改造' },
    description: {
      en: '<p>Turn the chair you have been sitting on all day into a piece of gym equipment. Check that it does not roll!</p>',
      zh: '<p>把坐了一整天的椅子變成健身器材。先確認它沒有輪子！</p>',
    },
    trainer: 'noor', categories: ['workouts'], areas: ['upper-body', 'lower-body'],
    estimatedDuration: 9, actualDuration: 0, equipment: ['chair'], image: 'workout-desk-reset',
    circuits: [
      { position: 0, slots: [reps('arm-circles', [20, 20], 0), reps('triceps-dip', [10, 8], 20), reps('step-up', [12, 12], 20, 30)] },
      { position: 1, slots: [time('wall-sit', [20, 30], 20), reps('calf-raise', [15, 15], 20), time('arm-circles', [30, 30], 20, 0)] },
    ],
    timesDone: 812, createdAt: '2025-03-10T08:00:00.000Z',
  },
  {
    slug: 'upper-body-dumbbells', type: 'GENERIC', level: 2,
    title: { en: 'Carry Everything', zh: '什麼都提得動' },
    description: {
      en: '<p>Shoulders, back and arms for suitcases, shopping bags and sleepy children. Choose a weight that makes the last two repetitions slow but clean.</p>',
      zh: '<p>練肩、背和手臂，行李箱、購物袋、睡著的小孩都抱得動。選一個讓最後兩下變慢、但動作仍漂亮的重量。</p>',
    },
    bodyFocus: { en: 'Shoulders, back and arms', zh: '肩膀、背部與手臂' },
    trainer: 'yuna', categories: ['workouts'], areas: ['upper-body'],
    estimatedDuration: 18, actualDuration: 20, equipment: ['dumbbells'], image: 'workout-upper-body-dumbbells',
    warmup: 'warm-up-upper-body',
    circuits: [
      { position: 0, slots: [reps('bent-over-row', [12, 10, 10], 60, 60)] },
      { position: 1, slots: [reps('shoulder-press', [10, 10, 8], 60, 60)] },
      { position: 2, slots: [reps('biceps-curl', [12, 12, 12], 15, 15), reps('triceps-kickback', [12, 12, 12], 15, 15), reps('lateral-raise', [10, 10, 10], 60, 0)] },
    ],
    timesDone: 1204, createdAt: '2025-03-24T08:00:00.000Z',
  },
  {
    slug: 'glute-lab', type: 'GENERIC', level: 2,
    title: { en: 'Glute Lab', zh: '臀部實驗室' },
    description: {
      en: '<p>We test the glutes from every side: up, back and out. Put the loop band within reach before you begin.</p>',
      zh: '<p>從每個方向測試你的臀部：往上、往後、往外。開始前先把彈力帶放在手邊。</p>',
    },
    bodyFocus: { en: 'Glutes and outer hips', zh: '臀部與髖外側' },
    trainer: 'yuna', categories: ['workouts'], areas: ['lower-body'],
    estimatedDuration: 20, actualDuration: 22, equipment: ['loop-band', 'mat', 'dumbbells'], image: 'workout-glute-lab',
    warmup: 'warm-up-lower-body',
    // Delivered as the trainer wrote them down, not in the order of play.
    circuits: [
      { position: 2, slots: [reps('donkey-kick', [20, 20], 0), reps('fire-hydrant', [20, 20], 0), reps('frog-pump', [25, 25], 30, 0)] },
      { position: 0, slots: [reps('banded-side-step', [20, 20, 20], 20), reps('glute-bridge', [15, 15, 15], 40, 60)] },
      { position: 1, slots: [reps('romanian-deadlift', [10, 10, 10], 30, 45), reps('curtsy-lunge', [12, 12, 12], 45, 60)] },
    ],
    timesDone: 2210, createdAt: '2025-04-07T08:00:00.000Z',
  },
  {
    slug: 'sweat-ladder', type: 'GENERIC', level: 3,
    title: { en: 'Sweat Ladder', zh: '爆汗階梯' },
    description: {
      en: '<p>Every round loses an exercise. Four, three, two, and then only you and the burpees.</p>',
      zh: '<p>每一輪都少一個動作。四個、三個、兩個，最後只剩你和波比跳。</p>',
    },
    trainer: 'ines', categories: ['workouts', 'cardio'], areas: ['full-body'],
    estimatedDuration: 14, actualDuration: 15, equipment: [], image: 'workout-sweat-ladder',
    warmup: 'warm-up-full-body',
    circuits: [
      {
        position: 0,
        slots: [reps('burpee', [8, 8, 8, 8], 20, 0), time('high-knees', [40, 40, 30], 20), reps('squat-jump', [12, 12], 20), time('mountain-climber', [40], 0, 45)],
      },
      { position: 1, slots: [time('jumping-jack', [45, 45, 45], 10), time('high-knees', [30, 30, 30], 20, 0)] },
    ],
    timesDone: 988, createdAt: '2025-04-28T08:00:00.000Z',
  },
  {
    slug: 'quiet-cardio', type: 'GENERIC', level: 1,
    title: { en: 'Quiet Cardio', zh: '安靜有氧' },
    description: {
      en: '<p>Both feet never leave the floor at once. Good for late evenings, thin ceilings and careful knees.</p>',
      zh: '<p>雙腳不會同時離地。適合夜晚、樓板薄的家，以及需要小心照顧的膝蓋。</p>',
    },
    trainer: 'ines', categories: ['workouts', 'cardio'], areas: ['full-body'],
    estimatedDuration: 14, actualDuration: 15, equipment: [], image: 'workout-quiet-cardio',
    circuits: [
      { position: 0, slots: [time('step-touch', [60, 60, 60], 0), reps('bodyweight-squat', [12, 12, 12], 0), reps('inchworm', [5, 5, 5], 30, 30)] },
      { position: 1, slots: [time('step-touch', [45, 45, 45], 0), reps('reverse-lunge', [12, 12, 12], 0), time('arm-circles', [30, 30, 30], 20, 0)] },
    ],
    timesDone: 1543, createdAt: '2025-05-12T08:00:00.000Z',
  },
  {
    slug: 'plank-path', type: 'GENERIC', level: 2,
    title: { en: 'Plank Path', zh: '棒式之路' },
    description: {
      en: '<p>Three ways to hold still. In the last plank nobody counts: stay until your form says stop.</p>',
      zh: '<p>三種「不動」的方法。最後一次棒式不計秒：撐到動作快走樣為止。</p>',
    },
    bodyFocus: { en: 'Core and shoulders', zh: '核心與肩膀' },
    trainer: 'lian', categories: ['workouts'], areas: ['abs'],
    estimatedDuration: 10, actualDuration: 0, equipment: ['mat'], image: 'workout-plank-path',
    circuits: [
      { position: 0, slots: [reps('bird-dog', [10, 10], 15), time('side-plank', [40, 40], 20), reps('dead-bug', [10, 10], 30, 30)] },
      { position: 1, slots: [lastSetToFailure(time('forearm-plank', [30, 45, 60], 45, 0))] },
    ],
    timesDone: 640, createdAt: '2025-05-26T08:00:00.000Z',
  },
  {
    slug: 'fitness-check', type: 'GENERIC', level: 2,
    title: { en: 'How Strong Am I?', zh: '我有多強？' },
    description: {
      en: '<p>Four moves, one set each, as many as you can with good form. Write the numbers down and come back in six weeks.</p>',
      zh: '<p>四個動作各一組，在動作標準的前提下盡量多做。把數字記下來，六週後再測一次。</p>',
    },
    trainer: 'yuna', categories: ['fitness-test'], areas: ['full-body'],
    estimatedDuration: 9, actualDuration: 10, equipment: ['mat'], image: 'workout-fitness-check',
    warmup: 'warm-up-full-body',
    circuits: [
      {
        position: 0,
        slots: [
          fixed(lastSetToFailure(reps('bodyweight-squat', [30], 0, 90))),
          fixed(lastSetToFailure(reps('knee-push-up', [15], 0, 90))),
          fixed(lastSetToFailure(reps('glute-bridge', [25], 0, 90))),
          fixed(lastSetToFailure(time('forearm-plank', [60], 0, 0))),
        ],
      },
    ],
    timesDone: 455, createdAt: '2025-06-09T08:00:00.000Z',
  },
  {
    slug: 'beat-the-clock', type: 'GENERIC', level: 3,
    title: { en: 'Beat the Clock', zh: '和時間賽跑' },
    description: {
      en: '<p>Ten minutes on the clock. Work through the rounds without a planned rest and see how far you come.</p>',
      zh: '<p>計時十分鐘。沒有安排休息，一輪接一輪，看你能做到哪裡。</p>',
    },
    trainer: 'ines', categories: ['workouts', 'cardio'], areas: ['full-body'],
    estimatedDuration: 10, actualDuration: 10, equipment: [], image: 'workout-beat-the-clock',
    warmup: 'warm-up-full-body', timeTrialDuration: 600,
    circuits: [
      {
        position: 0,
        slots: [
          reps('burpee', [5, 5, 5, 5, 5, 5, 5, 5]),
          reps('push-up', [8, 8, 8, 8, 8, 8, 8, 8]),
          reps('bodyweight-squat', [12, 12, 12, 12, 12, 12, 12, 12]),
          reps('mountain-climber', [20, 20, 20, 20, 20, 20, 20, 20]),
        ],
      },
    ],
    timesDone: 731, createdAt: '2025-06-23T08:00:00.000Z',
  },
  {
    slug: 'first-steps-back', type: 'GENERIC', level: 1,
    title: { en: 'First Steps Back', zh: '產後第一步' },
    description: {
      en: '<p>For the months after birth, once your doctor or midwife has said yes. Breathe out with every effort and stop when something pulls or presses.</p>',
      zh: '<p>適合產後、並經醫師或助產師同意之後。每次出力都吐氣，感到拉扯或下墜就停下來。</p>',
    },
    bodyFocus: { en: 'Deep core, pelvic floor and glutes', zh: '深層核心、骨盆底與臀部' },
    trainer: 'noor', categories: ['post-pregnancy'], areas: ['abs', 'lower-body'],
    estimatedDuration: 12, actualDuration: 0, equipment: ['mat'], image: 'workout-first-steps-back',
    circuits: [
      { position: 0, slots: [reps('cat-cow', [8, 8], 10), reps('dead-bug', [8, 8], 20), reps('glute-bridge', [12, 12], 20, 40)] },
      { position: 1, slots: [reps('bird-dog', [10, 10], 20), reps('side-lying-leg-lift', [20, 20], 20), time('childs-pose', [40, 60], 0, 0)] },
    ],
    timesDone: 1, createdAt: '2025-09-15T08:00:00.000Z',
  },
];

const followAlong: Workout[] = [
  {
    slug: 'pilates-floor', type: 'VIDEO', level: 2,
    title: { en: 'Pilates on the Floor', zh: '地板皮拉提斯' },
    description: {
      en: '<p>A classic mat class in small portions. Lian talks you through every breath.</p><p>You need a mat and a little room to roll.</p>',
      zh: '<p>把經典墊上課程切成小份。Lian 會帶著你的每一次呼吸。</p><p>準備一張墊子，和一點可以滾動的空間。</p>',
    },
    bodyFocus: { en: 'Core and posture', zh: '核心與體態' },
    trainer: 'lian', categories: ['pilates'], areas: ['abs', 'full-body'],
    estimatedDuration: 25, actualDuration: 24, equipment: ['mat'], image: 'workout-pilates-floor', video: 'video-pilates-floor',
    circuits: [], timesDone: 1765, createdAt: '2025-10-06T08:00:00.000Z',
  },
  {
    slug: 'pilates-standing', type: 'VIDEO', level: 1,
    title: { en: 'Standing Pilates', zh: '站姿皮拉提斯' },
    description: {
      en: '<p>Balance, long legs and a quiet mind, without ever lying down. A good class for a hotel room.</p>',
      zh: '<p>練平衡、拉長雙腿、靜下心來，完全不用躺下。飯店房間裡也能做。</p>',
    },
    trainer: 'lian', categories: ['pilates'], areas: ['lower-body'],
    estimatedDuration: 15, actualDuration: 0, equipment: [], image: 'workout-pilates-standing', video: 'video-pilates-standing',
    circuits: [], timesDone: 520, createdAt: '2025-10-20T08:00:00.000Z',
  },
  {
    slug: 'kitchen-dance', type: 'VIDEO', level: 1,
    title: { en: 'Kitchen Dance Party', zh: '廚房熱舞派對' },
    description: {
      en: '<p>Three songs, three moves each. Nobody is watching, and if they are, they may join in.</p>',
      zh: '<p>三首歌，每首三個動作。沒有人在看；真的有人在看，就拉他一起跳。</p>',
    },
    trainer: 'ines', categories: ['cardio'], areas: ['full-body'],
    estimatedDuration: 12, actualDuration: 12, equipment: [], image: 'workout-kitchen-dance', video: 'video-kitchen-dance',
    circuits: [], timesDone: 2399, createdAt: '2025-08-18T08:00:00.000Z',
  },
  {
    slug: 'gentle-core-return', type: 'VIDEO', level: 1,
    title: { en: 'Gentle Core Return', zh: '溫柔找回核心' },
    description: {
      en: '<p>Ten quiet minutes while the baby naps. Noor shows how breath and belly work together again.</p>',
      zh: '<p>趁寶寶小睡的安靜十分鐘。Noor 教你讓呼吸和腹部重新合作。</p>',
    },
    bodyFocus: { en: 'Deep core', zh: '深層核心' },
    trainer: 'noor', categories: ['post-pregnancy'], areas: ['abs'],
    estimatedDuration: 10, actualDuration: 11, equipment: ['mat'], image: 'workout-gentle-core-return', video: 'video-gentle-core-return',
    circuits: [], timesDone: 684, createdAt: '2025-09-01T08:00:00.000Z',
  },
  {
    slug: 'morning-flow', type: 'RECOVERY', level: 1,
    title: { en: 'Morning Flow', zh: '晨間瑜伽' },
    description: {
      en: '<p>Start stiff, finish tall. A flowing class for the time before the first message of the day.</p>',
      zh: '<p>僵硬地開始，挺拔地結束。在一天的第一則訊息之前，先流動一下。</p>',
    },
    trainer: 'lian', categories: ['recovery'], areas: ['full-body'],
    estimatedDuration: 20, actualDuration: 19, equipment: ['mat'], image: 'workout-morning-flow', video: 'video-morning-flow',
    circuits: [], timesDone: 3012, createdAt: '2025-01-20T08:00:00.000Z',
  },
  {
    slug: 'evening-unwind', type: 'RECOVERY', level: 1,
    title: { en: 'Evening Unwind', zh: '睡前放鬆' },
    description: {
      en: '<p>Dim the light. Everything here happens close to the floor, and the last pose may well be your bed.</p>',
      zh: '<p>把燈調暗。所有動作都貼近地面，最後一個姿勢可以直接在床上完成。</p>',
    },
    trainer: 'lian', categories: ['recovery'], areas: ['full-body'],
    estimatedDuration: 14, actualDuration: 0, equipment: ['mat', 'yoga-block'], image: 'workout-evening-unwind', video: 'video-evening-unwind',
    circuits: [], timesDone: 2677, createdAt: '2025-02-24T08:00:00.000Z',
  },
  {
    slug: 'happy-hips', type: 'RECOVERY', level: 1,
    title: { en: 'Happy Hips', zh: '髖部好開心' },
    description: {
      en: '<p>After squats, after a long drive, after a day in a meeting room: eight minutes for your hips and thighs.</p>',
      zh: '<p>深蹲後、長途開車後、開了一整天會後：給髖部和大腿八分鐘。</p>',
    },
    bodyFocus: { en: 'Hips and thighs', zh: '髖部與大腿' },
    trainer: 'lian', categories: ['stretching'], areas: ['lower-body'],
    estimatedDuration: 8, actualDuration: 8, equipment: ['mat'], image: 'workout-happy-hips', video: 'video-happy-hips',
    circuits: [], timesDone: 1890, createdAt: '2025-03-03T08:00:00.000Z',
  },
  {
    slug: 'neck-and-shoulders', type: 'RECOVERY', level: 1,
    title: { en: 'Neck and Shoulders', zh: '肩頸舒緩' },
    description: {
      en: '<p>Can be done in office clothes. Let the weight of your head do the work and never pull.</p>',
      zh: '<p>穿著上班的衣服也能做。讓頭的重量自然帶動，不要用手硬拉。</p>',
    },
    bodyFocus: { en: 'Neck, shoulders and upper back', zh: '脖子、肩膀與上背' },
    trainer: 'noor', categories: ['stretching'], areas: ['upper-body'],
    estimatedDuration: 7, actualDuration: 7, equipment: [], image: 'workout-neck-and-shoulders', video: 'video-neck-and-shoulders',
    circuits: [], timesDone: 2145, createdAt: '2025-04-14T08:00:00.000Z',
  },
  {
    slug: 'long-and-loose', type: 'RECOVERY', level: 2,
    title: { en: 'Long and Loose', zh: '全身拉長' },
    description: {
      en: '<p>The stretch to do after a hard session, while you are still warm. Stay in each pose for five breaths.</p>',
      zh: '<p>高強度訓練後、身體還熱的時候最適合。每個姿勢停留五個呼吸。</p>',
    },
    trainer: 'lian', categories: ['stretching'], areas: ['full-body'],
    estimatedDuration: 12, actualDuration: 11, equipment: ['mat'], image: 'workout-long-and-loose', video: 'video-long-and-loose',
    circuits: [], timesDone: 1120, createdAt: '2025-05-05T08:00:00.000Z',
  },
  {
    slug: 'belly-and-back', type: 'RECOVERY', level: 1,
    title: { en: 'Belly and Back', zh: '腹背伸展' },
    description: {
      en: '<p>Your core held you up all day. Give it length now: front, sides and the small of your back.</p>',
      zh: '<p>核心撐了你一整天，現在換它伸展：前側、兩側，還有腰窩。</p>',
    },
    trainer: 'noor', categories: ['stretching'], areas: ['abs'],
    estimatedDuration: 9, actualDuration: 0, equipment: ['mat'], image: 'workout-belly-and-back', video: 'video-belly-and-back',
    circuits: [], timesDone: 402, createdAt: '2025-07-07T08:00:00.000Z',
  },
];

const inPrograms: Workout[] = [
  {
    slug: 'ground-floor', type: 'GENERIC', level: 1,
    title: { en: 'Ground Floor', zh: '打好地基' },
    description: { en: '<p>Legs and glutes, close to the ground and easy on the knees.</p>', zh: '<p>練腿和臀，貼近地面，對膝蓋友善。</p>' },
    bodyFocus: { en: 'Glutes and thighs', zh: '臀部與大腿' },
    trainer: 'yuna', categories: ['workouts'], areas: ['lower-body'],
    estimatedDuration: 15, actualDuration: 0, equipment: ['mat'], image: 'workout-ground-floor', warmup: 'warm-up-lower-body',
    circuits: [
      { position: 0, slots: [reps('bodyweight-squat', [10, 10, 12], 30), reps('glute-bridge', [12, 12, 15], 30, 45)] },
      { position: 1, slots: [reps('donkey-kick', [20, 20, 20], 10), reps('side-lying-leg-lift', [16, 16, 16], 20, 30), time('wall-sit', [20, 25, 30], 30, 0)] },
    ],
    timesDone: 3904, createdAt: '2025-01-08T08:00:00.000Z',
  },
  {
    slug: 'push-and-hold', type: 'GENERIC', level: 1,
    title: { en: 'Push and Hold', zh: '推一推、撐一撐' },
    description: { en: '<p>Arms and core take turns, so one rests while the other works.</p>', zh: '<p>手臂和核心輪流上場，一個動，另一個就休息。</p>' },
    trainer: 'yuna', categories: ['workouts'], areas: ['upper-body', 'abs'],
    estimatedDuration: 13, actualDuration: 14, equipment: ['mat'], image: 'workout-push-and-hold', warmup: 'warm-up-upper-body',
    circuits: [
      { position: 0, slots: [reps('knee-push-up', [6, 8, 8], 30), time('forearm-plank', [20, 20, 30], 40, 45)] },
      { position: 1, slots: [reps('superman', [10, 10, 10], 20), reps('dead-bug', [10, 10, 10], 30, 0)] },
      { position: 2, slots: [reps('arm-circles', [20], 0, 0)] },
    ],
    timesDone: 3655, createdAt: '2025-01-08T09:00:00.000Z',
  },
  {
    slug: 'all-together', type: 'GENERIC', level: 1,
    title: { en: 'All Together Now', zh: '全身總動員' },
    description: { en: '<p>Everything from this week in one friendly round trip.</p>', zh: '<p>把這週學到的動作，一次輕鬆走一圈。</p>' },
    trainer: 'ines', categories: ['workouts'], areas: ['full-body'],
    estimatedDuration: 14, actualDuration: 15, equipment: ['mat'], image: 'workout-all-together', warmup: 'warm-up-full-body',
    circuits: [
      {
        position: 0,
        slots: [
          reps('inchworm', [5, 5, 5], 15),
          reps('reverse-lunge', [10, 10, 12], 20),
          reps('knee-push-up', [6, 8, 8], 20),
          reps('glute-bridge', [12, 12, 15], 20),
          time('step-touch', [40, 40, 40], 60, 0),
        ],
      },
    ],
    timesDone: 3401, createdAt: '2025-01-08T10:00:00.000Z',
  },
  {
    slug: 'home-legs', type: 'GENERIC', level: 2,
    title: { en: 'Living-Room Legs', zh: '客廳練腿日' },
    description: { en: '<p>Heavy where it counts, then a band finisher that burns.</p>', zh: '<p>該重的地方重，最後用彈力帶燒一下。</p>' },
    bodyFocus: { en: 'Thighs and glutes', zh: '大腿與臀部' },
    trainer: 'yuna', categories: ['workouts'], areas: ['lower-body'],
    estimatedDuration: 25, actualDuration: 27, equipment: ['dumbbells', 'loop-band', 'mat'], image: 'workout-home-legs', warmup: 'warm-up-lower-body',
    circuits: [
      { position: 0, slots: [reps('goblet-squat', [10, 10, 10, 10], 60, 60)] },
      { position: 1, slots: [reps('romanian-deadlift', [10, 10, 10, 10], 60, 60)] },
      { position: 2, slots: [reps('reverse-lunge', [16, 16, 16], 45, 60)] },
      { position: 3, slots: [reps('banded-side-step', [20, 20, 20], 15), reps('clamshell', [20, 20, 20], 30, 0)] },
    ],
    timesDone: 1822, createdAt: '2025-02-10T08:00:00.000Z',
  },
  {
    slug: 'home-upper', type: 'GENERIC', level: 2,
    title: { en: 'Shelf-High Shoulders', zh: '高架也拿得到' },
    description: { en: '<p>Push, pull and press with two dumbbells. Rest fully between the heavy sets.</p>', zh: '<p>兩個啞鈴，推、拉、舉全包。重的組數之間要休息夠。</p>' },
    trainer: 'yuna', categories: ['workouts'], areas: ['upper-body'],
    estimatedDuration: 22, actualDuration: 0, equipment: ['dumbbells', 'mat'], image: 'workout-home-upper', warmup: 'warm-up-upper-body',
    circuits: [
      { position: 0, slots: [reps('bent-over-row', [12, 12, 10, 10], 60, 60)] },
      { position: 1, slots: [reps('shoulder-press', [10, 10, 8, 8], 60, 60)] },
      { position: 2, slots: [reps('knee-push-up', [10, 10, 10], 45, 45)] },
      { position: 3, slots: [reps('biceps-curl', [12, 12, 12], 15), reps('triceps-kickback', [12, 12, 12], 45, 0)] },
    ],
    timesDone: 1687, createdAt: '2025-02-10T09:00:00.000Z',
  },
  {
    slug: 'home-full', type: 'GENERIC', level: 2,
    title: { en: 'One Room, Whole Body', zh: '一個房間練全身' },
    description: { en: '<p>Pairs of exercises that leave each other alone, so the pace stays high.</p>', zh: '<p>動作兩兩搭配、互不干擾，節奏可以一直維持。</p>' },
    trainer: 'ines', categories: ['workouts'], areas: ['full-body'],
    estimatedDuration: 20, actualDuration: 22, equipment: ['dumbbells', 'mat'], image: 'workout-home-full', warmup: 'warm-up-full-body',
    circuits: [
      { position: 0, slots: [reps('sumo-squat', [12, 12, 12], 20), reps('bent-over-row', [12, 12, 12], 60, 60)] },
      { position: 1, slots: [reps('romanian-deadlift', [10, 10, 10], 20), reps('shoulder-press', [10, 10, 10], 60, 60)] },
      { position: 2, slots: [time('mountain-climber', [30, 30, 30], 15), time('forearm-plank', [40, 40, 40], 30, 0)] },
    ],
    timesDone: 1540, createdAt: '2025-02-10T10:00:00.000Z',
  },
  {
    slug: 'gym-legs', type: 'GENERIC', level: 2,
    title: { en: 'Hello, Leg Press', zh: '腿推機，你好' },
    description: { en: '<p>One machine, one free weight, one move for balance. Ask the staff to show you the safety lever.</p>', zh: '<p>一台機器、一個自由重量、一個平衡動作。請教練教你安全桿的位置。</p>' },
    bodyFocus: { en: 'Thighs and glutes', zh: '大腿與臀部' },
    trainer: 'yuna', categories: ['workouts'], areas: ['lower-body'],
    estimatedDuration: 30, actualDuration: 33, equipment: ['leg-press-machine', 'dumbbells', 'chair', 'mat'], image: 'workout-gym-legs', warmup: 'warm-up-lower-body',
    circuits: [
      { position: 0, slots: [reps('leg-press', [12, 12, 10, 10], 90, 90)] },
      { position: 1, slots: [reps('romanian-deadlift', [12, 10, 10, 10], 90, 90)] },
      { position: 2, slots: [reps('step-up', [16, 16, 16], 60, 60)] },
      { position: 3, slots: [reps('glute-bridge', [15, 15, 15], 30), reps('calf-raise', [20, 20, 20], 45, 0)] },
    ],
    timesDone: 1108, createdAt: '2025-03-17T08:00:00.000Z',
  },
  {
    slug: 'gym-upper', type: 'GENERIC', level: 2,
    title: { en: 'Pull Up a Seat', zh: '坐好，往下拉' },
    description: { en: '<p>Back first, then chest and shoulders. You will sit taller on the way home.</p>', zh: '<p>先練背，再練胸和肩。回家路上會坐得更挺。</p>' },
    trainer: 'yuna', categories: ['workouts'], areas: ['upper-body'],
    estimatedDuration: 29, actualDuration: 31, equipment: ['cable-machine', 'dumbbells', 'bench'], image: 'workout-gym-upper', warmup: 'warm-up-upper-body',
    circuits: [
      { position: 0, slots: [reps('lat-pulldown', [12, 10, 10, 10], 90, 90)] },
      { position: 1, slots: [reps('chest-press', [12, 10, 10, 8], 90, 90)] },
      { position: 2, slots: [reps('shoulder-press', [10, 10, 10], 75, 75)] },
      { position: 3, slots: [reps('lateral-raise', [12, 12, 12], 15), reps('biceps-curl', [12, 12, 12], 45, 0)] },
    ],
    timesDone: 1041, createdAt: '2025-03-17T09:00:00.000Z',
  },
  {
    slug: 'gym-full', type: 'GENERIC', level: 2,
    title: { en: 'The Grand Tour', zh: '健身房巡禮' },
    description: { en: '<p>A stop at every corner of the gym. If a machine is taken, swap the exercise and carry on.</p>', zh: '<p>健身房每個角落都走一趟。器材有人用，就換一個動作繼續。</p>' },
    trainer: 'ines', categories: ['workouts'], areas: ['full-body'],
    estimatedDuration: 28, actualDuration: 0, equipment: ['barbell', 'bench', 'cable-machine', 'dumbbells', 'mat'], image: 'workout-gym-full', warmup: 'warm-up-full-body',
    circuits: [
      { position: 0, slots: [reps('hip-thrust', [12, 10, 10, 10], 90, 90)] },
      { position: 1, slots: [reps('lat-pulldown', [12, 10, 10], 75, 75)] },
      { position: 2, slots: [reps('goblet-squat', [12, 12, 12], 75, 75)] },
      { position: 3, slots: [reps('chest-press', [10, 10, 10], 30), time('side-plank', [40, 40, 40], 60, 0)] },
    ],
    timesDone: 965, createdAt: '2025-03-17T10:00:00.000Z',
  },
  {
    slug: 'iron-lower', type: 'GENERIC', level: 3,
    title: { en: 'Iron Below', zh: '鋼鐵下半身' },
    description: { en: '<p>Big lifts, long rests. Leave one good repetition in the tank, except in the very last set.</p>', zh: '<p>大重量、長休息。每組都留一下餘力，只有最後一組例外。</p>' },
    bodyFocus: { en: 'Glutes, thighs and hamstrings', zh: '臀部與大腿前後側' },
    trainer: 'yuna', categories: ['workouts'], areas: ['lower-body'],
    estimatedDuration: 43, actualDuration: 46, equipment: ['barbell', 'bench', 'dumbbells', 'leg-press-machine', 'chair'], image: 'workout-iron-lower', warmup: 'warm-up-lower-body',
    circuits: [
      { position: 0, slots: [reps('hip-thrust', [10, 8, 8, 6, 6], 120, 120)] },
      { position: 1, slots: [reps('romanian-deadlift', [10, 8, 8, 8], 120, 120)] },
      { position: 2, slots: [reps('bulgarian-split-squat', [16, 16, 16], 90, 90)] },
      { position: 3, slots: [reps('goblet-squat', [12, 12, 12], 90, 90)] },
      { position: 4, slots: [lastSetToFailure(reps('leg-press', [12, 12, 15], 90, 0))] },
    ],
    timesDone: 377, createdAt: '2025-04-21T08:00:00.000Z',
  },
  {
    slug: 'iron-upper', type: 'GENERIC', level: 3,
    title: { en: 'Iron Above', zh: '鋼鐵上半身' },
    description: { en: '<p>Press, pull, repeat. Ask someone to stand by for the last heavy set.</p>', zh: '<p>推、拉、再來一次。最後的大重量，請人在旁邊保護。</p>' },
    trainer: 'yuna', categories: ['workouts'], areas: ['upper-body'],
    estimatedDuration: 46, actualDuration: 0, equipment: ['dumbbells', 'bench', 'cable-machine'], image: 'workout-iron-upper', warmup: 'warm-up-upper-body',
    circuits: [
      { position: 0, slots: [reps('chest-press', [10, 8, 8, 6, 6], 120, 120)] },
      { position: 1, slots: [reps('lat-pulldown', [10, 8, 8, 8], 120, 120)] },
      { position: 2, slots: [reps('shoulder-press', [10, 8, 8, 8], 90, 90)] },
      { position: 3, slots: [reps('bent-over-row', [12, 10, 10], 75, 75)] },
      { position: 4, slots: [reps('lateral-raise', [12, 12, 12], 15), reps('triceps-kickback', [12, 12, 12], 45, 60)] },
      { position: 5, slots: [lastSetToFailure(reps('push-up', [10, 10, 10], 60, 0))] },
    ],
    timesDone: 352, createdAt: '2025-04-21T09:00:00.000Z',
  },
  {
    slug: 'fast-forward', type: 'GENERIC', level: 3,
    title: { en: 'Fast Forward', zh: '快轉模式' },
    description: { en: '<p>Forty seconds on, twenty off. Choose your own speed, but keep it to the end.</p>', zh: '<p>動 40 秒、停 20 秒。速度自己選，但要維持到最後。</p>' },
    trainer: 'ines', categories: ['workouts', 'cardio'], areas: ['full-body'],
    estimatedDuration: 21, actualDuration: 23, equipment: [], image: 'workout-fast-forward', warmup: 'warm-up-full-body',
    circuits: [
      { position: 0, slots: [time('high-knees', [40, 40, 40, 40], 20), time('squat-jump', [40, 40, 40, 40], 20), time('mountain-climber', [40, 40, 40, 40], 20, 60)] },
      { position: 1, slots: [time('jumping-jack', [40, 40, 40], 20), time('push-up', [40, 40, 40], 20), time('burpee', [40, 40, 40], 20, 0)] },
    ],
    timesDone: 1276, createdAt: '2025-05-19T08:00:00.000Z',
  },
  {
    slug: 'park-legs', type: 'GENERIC', level: 2,
    title: { en: 'Park-Bench Legs', zh: '公園長椅練腿' },
    description: { en: '<p>Any chair, step or bench will do. One leg at a time, until both are equals.</p>', zh: '<p>椅子、台階、長椅都行。一次練一隻腳，練到兩邊一樣強。</p>' },
    trainer: 'yuna', categories: ['workouts'], areas: ['lower-body'],
    estimatedDuration: 21, actualDuration: 0, equipment: ['chair'], image: 'workout-park-legs', warmup: 'warm-up-lower-body',
    circuits: [
      { position: 0, slots: [reps('bulgarian-split-squat', [16, 16, 16], 45, 60)] },
      { position: 1, slots: [reps('step-up', [20, 20, 20], 20), reps('single-leg-deadlift', [16, 16, 16], 45, 60)] },
      { position: 2, slots: [reps('squat-jump', [10, 10, 10], 20), time('wall-sit', [40, 40, 40], 45, 0)] },
    ],
    timesDone: 1188, createdAt: '2025-05-19T09:00:00.000Z',
  },
  {
    slug: 'park-core', type: 'GENERIC', level: 2,
    title: { en: 'Grass and Core', zh: '草地核心' },
    description: { en: '<p>Upper body and core with nothing but the ground. A towel is enough of a mat.</p>', zh: '<p>只靠地面練上半身和核心，鋪條毛巾就夠。</p>' },
    trainer: 'ines', categories: ['workouts'], areas: ['abs', 'upper-body'],
    estimatedDuration: 19, actualDuration: 21, equipment: ['mat'], image: 'workout-park-core', warmup: 'warm-up-upper-body',
    circuits: [
      { position: 0, slots: [reps('push-up', [8, 8, 8, 8], 20), reps('superman', [12, 12, 12, 12], 40, 60)] },
      { position: 1, slots: [time('mountain-climber', [40, 40, 40], 20), reps('bicycle-crunch', [24, 24, 24], 15), time('side-plank', [40, 40, 40], 45, 0)] },
    ],
    timesDone: 1093, createdAt: '2025-05-19T10:00:00.000Z',
  },
];

const challenge: Workout[] = [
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
    description: { en: '<p>Slow and precise. Ten minutes that change how you stand in a queue.</p>', zh: '<p>慢而準確。十分鐘，改變你排隊時的站姿。</p>' },
    trainer: 'lian', categories: ['challenge'], areas: ['abs'],
    estimatedDuration: 8, actualDuration: 0, equipment: ['mat'], image: 'workout-challenge-core',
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
    estimatedDuration: 8, actualDuration: 9, equipment: ['chair', 'mat'], image: 'workout-challenge-arms',
    circuits: [{ position: 0, slots: [reps('triceps-dip', [8, 8, 10], 20), reps('knee-push-up', [8, 8, 8], 20), reps('superman', [8, 8, 8], 45, 0)] }],
    timesDone: 533, createdAt: '2025-11-03T08:30:00.000Z',
  },
  {
    slug: 'challenge-energy', type: 'GENERIC', level: 2,
    title: { en: 'Day of Energy', zh: '活力日' },
    description: { en: '<p>Short bursts, loud music. Today you are allowed to sweat on the floor.</p>', zh: '<p>短時間衝刺，音樂開大聲。今天允許汗滴在地板上。</p>' },
    trainer: 'ines', categories: ['challenge', 'cardio'], areas: ['full-body'],
    estimatedDuration: 10, actualDuration: 0, equipment: [], image: 'workout-challenge-energy',
    circuits: [{ position: 0, slots: [time('jumping-jack', [30, 30, 30, 30], 15), time('mountain-climber', [30, 30, 30, 30], 15), time('high-knees', [30, 30, 30, 30], 45, 0)] }],
    timesDone: 502, createdAt: '2025-11-03T08:40:00.000Z',
  },
  {
    slug: 'challenge-balance', type: 'GENERIC', level: 1,
    title: { en: 'Day of Balance', zh: '平衡日' },
    description: { en: '<p>Wobbling is the exercise. Stand near a wall and smile about it.</p>', zh: '<p>搖搖晃晃就是訓練本身。站在牆邊，笑著做。</p>' },
    trainer: 'noor', categories: ['challenge'], areas: ['lower-body', 'abs'],
    estimatedDuration: 10, actualDuration: 11, equipment: ['mat'], image: 'workout-challenge-balance',
    circuits: [{ position: 0, slots: [reps('single-leg-deadlift', [12, 12, 12], 20), reps('bird-dog', [10, 10, 10], 20), reps('side-lying-leg-lift', [16, 16, 16], 40, 0)] }],
    timesDone: 487, createdAt: '2025-11-03T08:50:00.000Z',
  },
  {
    slug: 'challenge-finish', type: 'GENERIC', level: 2,
    title: { en: 'The Bright Finish', zh: '閃亮終點' },
    description: { en: '<p>One exercise from every day, and then a bow. You earned it.</p>', zh: '<p>每一天各選一個動作，最後鞠個躬。這是你應得的。</p>' },
    trainer: 'ines', categories: ['challenge'], areas: ['full-body'],
    estimatedDuration: 13, actualDuration: 0, equipment: ['chair', 'mat'], image: 'workout-challenge-finish',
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

export const workouts: Workout[] = [...warmups, ...explore, ...followAlong, ...inPrograms, ...challenge];

/** The hand-picked rows of the explore tab. */
export const workoutLists = [
  { slug: 'popular-this-week', workouts: ['ten-minute-core', 'strong-start', 'morning-flow', 'kitchen-dance', 'glute-lab', 'lunch-break-legs'] },
  { slug: 'bodyweight', workouts: ['lunch-break-legs', 'quiet-cardio', 'beat-the-clock', 'sweat-ladder', 'pilates-standing'] },
  { slug: 'no-jumping-low-impact', workouts: ['quiet-cardio', 'strong-start', 'pilates-standing', 'plank-path', 'first-steps-back', 'glute-lab'] },
  { slug: 'office-ladys-essentials', workouts: ['desk-reset', 'neck-and-shoulders', 'lunch-break-legs', 'happy-hips', 'pilates-standing'] },
  { slug: 'sweat-is-fats-crying', workouts: ['sweat-ladder', 'beat-the-clock', 'kitchen-dance', 'ten-minute-core', 'quiet-cardio'] },
];
