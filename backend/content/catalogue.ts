import type {
  Category,
  Equipment,
  IngredientCategory,
  MediaSlug,
  MuscleGroup,
  Objective,
  ProgramTag,
  TargetedArea,
  Trainer,
} from './types';

export const trainers: Trainer[] = [
  {
    slug: 'yuna', firstName: 'Oriel', lastName: 'Sorelle', primaryColor: '#F6727B',
    picture: 'trainer-yuna', portrait: 'trainer-yuna-portrait',
  },
  {
    slug: 'ines', firstName: 'Liora', lastName: 'Maruyo', primaryColor: '#9963F2',
    picture: 'trainer-ines', portrait: 'trainer-ines-portrait',
  },
  {
    slug: 'lian', firstName: 'Tindra', lastName: 'Featherby', primaryColor: '#3FB5A8',
    picture: 'trainer-lian', portrait: 'trainer-lian-portrait',
  },
  {
    slug: 'noor', firstName: 'Suvi', lastName: 'Halloway', primaryColor: '#E9A23B',
    picture: 'trainer-noor', portrait: 'trainer-noor-portrait',
  },
  {
    slug: 'zoe', firstName: 'Zoe', lastName: 'Adebar', primaryColor: '#2F8FCB',
    picture: 'trainer-zoe', portrait: 'trainer-zoe-portrait',
  },
  // Author of classes and articles by the whole team.
  {
    slug: 'veza', firstName: 'Veza', lastName: 'Team',
    picture: 'trainer-veza', portrait: 'trainer-veza-portrait',
  },
];

export const equipment: Equipment[] = [
  { slug: 'mat', name: { en: 'Mat', zh: '運動墊' }, home: true, image: 'equipment-mat' },
  { slug: 'dumbbells', name: { en: 'Dumbbells', zh: '啞鈴' }, home: true, image: 'equipment-dumbbells' },
  { slug: 'loop-band', name: { en: 'Loop band', zh: '環狀彈力帶' }, home: true, image: 'equipment-loop-band' },
  { slug: 'chair', name: { en: 'Chair', zh: '椅子' }, home: true, image: 'equipment-chair' },
  { slug: 'yoga-block', name: { en: 'Yoga block', zh: '瑜伽磚' }, home: true, image: 'equipment-yoga-block' },
  { slug: 'ankle-weights', name: { en: 'Ankle weights', zh: '腳踝沙袋' }, home: true },
  { slug: 'bench', name: { en: 'Bench', zh: '訓練椅' }, home: false, image: 'equipment-bench' },
  { slug: 'barbell', name: { en: 'Barbell', zh: '槓鈴' }, home: false, image: 'equipment-barbell' },
  { slug: 'leg-press-machine', name: { en: 'Leg press', zh: '腿推機' }, home: false, image: 'equipment-leg-press-machine' },
  { slug: 'cable-machine', name: { en: 'Cable machine', zh: '滑輪機' }, home: false, image: 'equipment-cable-machine' },
];

export const muscleGroups: MuscleGroup[] = [
  { slug: 'abs', name: { en: 'Abs', zh: '腹肌' } },
  { slug: 'core', name: { en: 'Core', zh: '核心' } },
  { slug: 'abductors', name: { en: 'Outer hips', zh: '髖外展肌' } },
  { slug: 'adductors', name: { en: 'Inner thighs', zh: '大腿內側' } },
  { slug: 'biceps', name: { en: 'Biceps', zh: '二頭肌' } },
  { slug: 'calves', name: { en: 'Calves', zh: '小腿' } },
  { slug: 'chest', name: { en: 'Chest', zh: '胸肌' } },
  { slug: 'forearm', name: { en: 'Forearms', zh: '前臂' } },
  { slug: 'glutes', name: { en: 'Glutes', zh: '臀肌' } },
  { slug: 'hamstrings', name: { en: 'Hamstrings', zh: '大腿後側' } },
  { slug: 'lats', name: { en: 'Lats', zh: '背闊肌' } },
  { slug: 'lower-back', name: { en: 'Lower back', zh: '下背' } },
  { slug: 'middle-back', name: { en: 'Middle back', zh: '中背' } },
  { slug: 'neck', name: { en: 'Neck', zh: '頸部' } },
  { slug: 'quads', name: { en: 'Quads', zh: '大腿前側' } },
  { slug: 'shoulder', name: { en: 'Shoulders', zh: '肩膀' } },
  { slug: 'traps', name: { en: 'Traps', zh: '斜方肌' } },
  { slug: 'triceps', name: { en: 'Triceps', zh: '三頭肌' } },
];

export const targetedAreas: TargetedArea[] = [
  { slug: 'full-body', title: { en: 'Full body', zh: '全身' } },
  { slug: 'lower-body', title: { en: 'Lower body', zh: '下半身' } },
  { slug: 'upper-body', title: { en: 'Upper body', zh: '上半身' } },
  { slug: 'abs', title: { en: 'Core', zh: '核心' } },
];

export const objectives: Objective[] = [
  { slug: 'get-stronger', name: { en: 'Get stronger', zh: '變強壯' } },
  { slug: 'lose-fat', name: { en: 'Lose fat', zh: '減脂' } },
  { slug: 'build-a-habit', name: { en: 'Build a habit', zh: '養成習慣' } },
  { slug: 'shape-glutes', name: { en: 'Shape my glutes', zh: '雕塑臀部' } },
  { slug: 'more-energy', name: { en: 'Have more energy', zh: '更有活力' } },
];

export const workoutCategories: Category[] = [
  { slug: 'workouts', title: { en: 'Workout', zh: '訓練' }, color: '#F6727B' },
  { slug: 'warm-up', title: { en: 'Warm-up', zh: '暖身' }, color: '#FFB598' },
  { slug: 'challenge', title: { en: 'Challenge', zh: '挑戰' }, color: '#F25C9A' },
  { slug: 'cardio', title: { en: 'Cardio', zh: '有氧' }, color: '#8E92A8' },
  { slug: 'stretching', title: { en: 'Stretching', zh: '伸展' }, color: '#DCB0FF' },
  { slug: 'recovery', title: { en: 'Yoga', zh: '瑜伽' }, color: '#A898ED' },
  { slug: 'pilates', title: { en: 'Pilates', zh: '皮拉提斯' }, color: '#FF9A51' },
  { slug: 'post-pregnancy', title: { en: 'Postpartum', zh: '產後運動' }, color: '#FF819F' },
  { slug: 'fitness-test', title: { en: 'Fitness test', zh: '體能測驗' }, color: '#4FA3D9' },
];

export const programTags: ProgramTag[] = [
  { slug: 'featured', name: { en: 'Featured', zh: '精選' }, position: 0 },
  { slug: 'beginner', name: { en: 'New to training', zh: '新手適合' }, position: 1 },
  { slug: 'short-sessions', name: { en: 'Short sessions', zh: '短時間' }, position: 2 },
  { slug: 'strength', name: { en: 'Strength', zh: '力量' }, position: 3 },
  { slug: 'fat-burning', name: { en: 'Fat burning', zh: '燃脂' }, position: 4 },
];

export const articleCategories: Category[] = [
  { slug: 'training', title: { en: 'Training', zh: '訓練' }, color: '#9963F2' },
  { slug: 'nutrition', title: { en: 'Eating well', zh: '好好吃飯' }, color: '#E58A2B' },
  { slug: 'recovery', title: { en: 'Rest', zh: '休息' }, color: '#2F9C90' },
  { slug: 'mindset', title: { en: 'Mind', zh: '心態' }, color: '#E4577E' },
  { slug: 'news', title: { en: 'From the team', zh: '團隊消息' }, color: '#FBF8F2' },
];

export const recipeTags: Category[] = [
  { slug: 'high-protein', title: { en: 'High protein', zh: '高蛋白' }, color: '#F2A79A' },
  { slug: 'vegetarian', title: { en: 'Vegetarian', zh: '蔬食' }, color: '#8CC79B' },
  { slug: 'fifteen-minutes', title: { en: '15 minutes', zh: '15 分鐘' }, color: '#F7C873' },
  { slug: 'make-ahead', title: { en: 'Make ahead', zh: '可先備好' }, color: '#9DB8F2' },
  { slug: 'comfort-food', title: { en: 'Comfort food', zh: '暖心料理' }, color: '#D9A6E8' },
  { slug: 'one-pot', title: { en: 'One pot', zh: '一鍋到底' }, color: '#F0B27A' },
  { slug: 'no-cooking', title: { en: 'No cooking', zh: '免開火' }, color: '#8ED1D6' },
  { slug: 'fish', title: { en: 'From the sea', zh: '海味' }, color: '#7FB6E8' },
  { slug: 'sweet', title: { en: 'Something sweet', zh: '甜甜的' }, color: '#F5A3C0' },
  { slug: 'low-carb', title: { en: 'Fewer carbs', zh: '少一點澱粉' }, color: '#B5CE7D' },
  { slug: 'for-many', title: { en: 'For many', zh: '請客份量' }, color: '#C9A58B' },
];

export const ingredientCategories: IngredientCategory[] = [
  { slug: 'vegetables', name: { en: 'Vegetables', zh: '蔬菜' } },
  { slug: 'fruit', name: { en: 'Fruit', zh: '水果' } },
  { slug: 'protein', name: { en: 'Meat, fish, eggs and tofu', zh: '肉、魚、蛋與豆腐' } },
  { slug: 'dairy', name: { en: 'Milk and alternatives', zh: '奶類與植物奶' } },
  { slug: 'grains', name: { en: 'Grains and beans', zh: '穀物與豆類' } },
  { slug: 'pantry', name: { en: 'Pantry', zh: '調味與乾貨' } },
];

/** Portraits of other members, such as those who have finished the same workout. */
export const memberPictures: MediaSlug[] = [
  'member-1',
  'member-2',
  'member-3',
  'member-4',
  'member-5',
  'member-6',
  'member-7',
  'member-8',
];
