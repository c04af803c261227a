import type { Workout } from '../types';

export const followAlong: Workout[] = [
  {
    slug: 'pilates-floor', type: 'VIDEO', level: 2,
    title: { en: 'Pilates on the Floor', zh: '地板皮拉提斯' },
    description: {
      en: '<p>A classic mat class in small portions. Tindra talks you through every breath.</p><p>You need a mat and a little room to roll.</p>',
      zh: '<p>把經典墊上課程切成小份。Tindra 會帶著妳的每一次呼吸。</p><p>準備一張墊子，和一點可以滾動的空間。</p>',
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
      en: '<p>Ten quiet minutes while the baby naps. Suvi shows how breath and belly work together again.</p>',
      zh: '<p>趁寶寶小睡的安靜十分鐘。Suvi 教妳讓呼吸和腹部重新合作。</p>',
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
      zh: '<p>核心撐了妳一整天，現在換它伸展：前側、兩側，還有腰窩。</p>',
    },
    trainer: 'noor', categories: ['stretching'], areas: ['abs'],
    estimatedDuration: 9, actualDuration: 0, equipment: ['mat'], image: 'workout-belly-and-back', video: 'video-belly-and-back',
    circuits: [], timesDone: 402, createdAt: '2025-07-07T08:00:00.000Z',
  },
];
