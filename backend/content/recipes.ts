/*
 * Builds the static content for a bilingual recipe catalogue: ingredients, the recipes that use
 * them, and named lists that group the recipes. The three exported arrays are joined only by slug
 * strings: a recipe's ingredient lines name entries of the ingredient array, and a list names
 * recipes. Everything is evaluated once, when the module loads, and the entries from kitchen are
 * spread in at that moment, so kitchen has to be ready first and should not import values back
 * from here. No lookup happens in this code, so renaming a slug means changing each string that
 * repeats it.
 */
import { kitchen } from './recipes/kitchen';
import type { Ingredient, Recipe, RecipeList } from './types';

/**
 * Turns one table row into an Ingredient and derives the image key from the slug, so 'soy-milk'
 * gives 'ingredient-soy-milk'. Renaming a slug therefore renames the image key as well, and the
 * stored image has to follow. The four parameters are all plain strings, so the compiler accepts
 * them in any order: slug, category, English name, Chinese name is a convention each call must
 * keep. Swapping the last two would put Chinese text under en without an error. Each call returns
 * a new object, so entries share no state.
 */
const ingredient = (slug: string, category: string, en: string, zh: string): Ingredient => ({
  slug,
  name: { en, zh },
  category,
  image: `ingredient-${slug}`,
});

/**
 * Recipes point at these entries by slug, so a slug has to stay unique, and removing one leaves
 * the recipe lines that use it pointing at nothing. The names fix what an amount refers to:
 * 'Edamame in pods' means the 200 in garlic-edamame includes the pods, and 'Cooked chickpeas'
 * means the 100 in the pumpkin curry is not a dry weight. Changing such a name changes the meaning
 * of amounts already written. Salt, water, black pepper and curry powder have no entry; recipes
 * mention them only in their step text.
 */
export const ingredients: Ingredient[] = [
  ingredient('oats', 'grains', 'Oats', '燕麥片'),
  ingredient('milk', 'dairy', 'Milk', '鮮奶'),
  ingredient('soy-milk', 'dairy', 'Soy milk', '無糖豆漿'),
  ingredient('yogurt', 'dairy', 'Greek yogurt', '希臘優格'),
  ingredient('chia-seeds', 'pantry', 'Chia seeds', '奇亞籽'),
  ingredient('blueberries', 'fruit', 'Blueberries', '藍莓'),
  ingredient('honey', 'pantry', 'Honey', '蜂蜜'),
  ingredient('banana', 'fruit', 'Banana', '香蕉'),
  ingredient('papaya', 'fruit', 'Papaya', '木瓜'),
  ingredient('lemon', 'fruit', 'Lemon', '檸檬'),
  ingredient('dates', 'fruit', 'Dates', '椰棗'),
  ingredient('egg', 'protein', 'Eggs', '雞蛋'),
  ingredient('tofu', 'protein', 'Tofu', '豆腐'),
  ingredient('chicken', 'protein', 'Chicken breast', '雞胸肉'),
  ingredient('beef', 'protein', 'Lean beef', '牛瘦肉'),
  ingredient('minced-pork', 'protein', 'Lean minced pork', '瘦豬絞肉'),
  ingredient('salmon', 'protein', 'Salmon', '鮭魚'),
  ingredient('cod', 'protein', 'Cod', '鱈魚'),
  ingredient('shrimp', 'protein', 'Shrimp', '蝦仁'),
  ingredient('tuna', 'protein', 'Tuna in water', '水煮鮪魚'),
  ingredient('sweet-potato', 'vegetables', 'Sweet potato', '地瓜'),
  ingredient('spinach', 'vegetables', 'Spinach', '菠菜'),
  ingredient('spring-onion', 'vegetables', 'Spring onions', '青蔥'),
  ingredient('cucumber', 'vegetables', 'Cucumber', '小黃瓜'),
  ingredient('carrot', 'vegetables', 'Carrot', '紅蘿蔔'),
  ingredient('tomato', 'vegetables', 'Tomatoes', '番茄'),
  ingredient('avocado', 'vegetables', 'Avocado', '酪梨'),
  ingredient('broccoli', 'vegetables', 'Broccoli', '青花菜'),
  ingredient('pak-choi', 'vegetables', 'Pak choi', '青江菜'),
  ingredient('pumpkin', 'vegetables', 'Pumpkin', '南瓜'),
  ingredient('onion', 'vegetables', 'Onion', '洋蔥'),
  ingredient('garlic', 'vegetables', 'Garlic cloves', '蒜瓣'),
  ingredient('ginger', 'vegetables', 'Ginger', '薑'),
  ingredient('chili', 'vegetables', 'Chili', '辣椒'),
  ingredient('shiitake', 'vegetables', 'Shiitake', '香菇'),
  ingredient('edamame', 'grains', 'Edamame in pods', '帶莢毛豆'),
  ingredient('chickpeas', 'grains', 'Cooked chickpeas', '熟鷹嘴豆'),
  ingredient('red-lentils', 'grains', 'Red lentils', '紅扁豆'),
  ingredient('rice', 'grains', 'Rice', '白米'),
  ingredient('quinoa', 'grains', 'Quinoa', '藜麥'),
  ingredient('soba', 'grains', 'Soba noodles', '蕎麥麵'),
  ingredient('glass-noodles', 'grains', 'Glass noodles', '冬粉'),
  ingredient('flour', 'grains', 'Flour', '中筋麵粉'),
  ingredient('bread', 'grains', 'Whole-grain bread', '全麥麵包'),
  ingredient('nori', 'pantry', 'Nori sheets', '海苔片'),
  ingredient('black-sesame', 'pantry', 'Black sesame', '黑芝麻'),
  ingredient('almonds', 'pantry', 'Almonds', '杏仁'),
  ingredient('miso', 'pantry', 'Miso', '味噌'),
  ingredient('soy-sauce', 'pantry', 'Soy sauce', '醬油'),
  ingredient('sesame-oil', 'pantry', 'Sesame oil', '麻油'),
  ingredient('olive-oil', 'pantry', 'Olive oil', '橄欖油'),
  ingredient('coconut-milk', 'pantry', 'Coconut milk', '椰奶'),
];

/**
 * Amounts and nutrition figures are for one serving, hence 'a portion' in steps that add water. An
 * ingredient line carries one measure: weight, volume or quantity, which may be a fraction such as
 * 0.25 lemon. Times are in seconds and leave out long waits: the overnight oats have 480, eight
 * minutes, though they chill for four hours. Entries tagged 'fifteen-minutes' stay within 900 in
 * total, as with the pancakes, 420 + 480. The image is 'recipe-' plus the slug, typed by hand. The
 * miso-salmon HTML repeats its image key and links to salmon-rice-bowl by slug, so renames must
 * reach inside both language strings.
 */
export const recipes: Recipe[] = [
  {
    slug: 'blueberry-overnight-oats',
    title: { en: 'Blueberry Overnight Oats', zh: '藍莓隔夜燕麥' },
    summary: { en: 'Stir at night, eat on the train.', zh: '晚上攪一攪，早上帶著走。' },
    content: {
      en: '<ol><li>Put the oats and chia seeds into a jar.</li><li>Stir in the milk, yogurt and honey until no dry corners are left.</li><li>Close the jar and leave it in the fridge for at least four hours.</li><li>Top with the blueberries and eat cold, or warm the jar for a minute.</li></ol><aside><p>Make two: the second jar keeps until the day after tomorrow.</p></aside>',
      zh: '<ol><li>把燕麥片和奇亞籽放進罐子。</li><li>加入鮮奶、優格和蜂蜜，攪到沒有乾粉的角落。</li><li>蓋上蓋子，冷藏至少四小時。</li><li>鋪上藍莓，可以冷吃，也可以加熱一分鐘。</li></ol><aside><p>一次做兩罐，第二罐可以放到後天。</p></aside>',
    },
    trainer: 'noor', tags: ['make-ahead', 'vegetarian'], servings: 1,
    ingredients: [
      { ingredient: 'oats', weight: 50 }, { ingredient: 'milk', volume: 125 }, { ingredient: 'yogurt', weight: 75 },
      { ingredient: 'chia-seeds', weight: 10 }, { ingredient: 'blueberries', weight: 60 }, { ingredient: 'honey', weight: 8 },
    ],
    carbs: 54, proteins: 19, fat: 15, preparationTime: 480, cookTime: 0,
    image: 'recipe-blueberry-overnight-oats', createdAt: '2025-01-15T06:00:00.000Z',
  },
  {
    slug: 'scallion-egg-crepe',
    title: { en: 'Spring-Onion Egg Crepe', zh: '青蔥蛋餅' },
    summary: { en: 'The corner breakfast shop, at home and with less oil.', zh: '巷口早餐店的味道，自己做少一點油。' },
    content: {
      en: '<ol><li>Whisk the flour with 100 ml of water a portion and a pinch of salt. Let it rest for ten minutes.</li><li>Slice the spring onions finely and beat them into the eggs.</li><li>Brush a pan with oil, pour in the batter and cook it until the edge lifts.</li><li>Pour the egg on top, lay the crepe over it and cook for one more minute.</li><li>Roll it up, cut it into pieces and serve with a little soy sauce. For more people make one after the other.</li></ol>',
      zh: '<ol><li>麵粉加水（每份 100 毫升）和一小撮鹽拌勻，靜置十分鐘。</li><li>青蔥切細，加進蛋液打散。</li><li>平底鍋刷一層油，倒入麵糊，煎到邊緣翹起。</li><li>倒入蛋液，把餅皮蓋上去，再煎一分鐘。</li><li>捲起切塊，淋一點醬油。人多就一張一張煎。</li></ol>',
    },
    trainer: 'noor', tags: ['vegetarian', 'comfort-food'], servings: 1,
    ingredients: [
      { ingredient: 'egg', quantity: 2 }, { ingredient: 'flour', weight: 50 }, { ingredient: 'spring-onion', quantity: 1.5 },
      { ingredient: 'olive-oil', volume: 5 }, { ingredient: 'soy-sauce', volume: 8 },
    ],
    carbs: 39, proteins: 19, fat: 15, preparationTime: 900, cookTime: 480,
    image: 'recipe-scallion-egg-crepe', createdAt: '2025-02-05T06:00:00.000Z',
  },
  {
    slug: 'sweet-potato-egg-bowl',
    title: { en: 'Sweet Potato and Egg Bowl', zh: '地瓜蛋沙拉碗' },
    summary: { en: 'Carbohydrates for the morning run, protein for after it.', zh: '晨跑前有澱粉，跑完有蛋白質。' },
    content: {
      en: '<ol><li>Cut the sweet potato into cubes and steam it for 15 minutes.</li><li>Boil the eggs for seven minutes, cool them under water and peel them.</li><li>Toss the spinach in a hot pan with half of the oil until it collapses.</li><li>Build the bowl, halve the eggs on top and finish with lemon, the rest of the oil and black pepper.</li></ol>',
      zh: '<ol><li>地瓜切丁，蒸 15 分鐘。</li><li>雞蛋水煮七分鐘，沖冷水後剝殼。</li><li>熱鍋加一半的油，把菠菜炒到變軟。</li><li>依序放入碗中，雞蛋對切，最後淋上檸檬汁、剩下的油和黑胡椒。</li></ol>',
    },
    trainer: 'yuna', tags: ['vegetarian', 'make-ahead'], servings: 1,
    ingredients: [
      { ingredient: 'sweet-potato', weight: 200 }, { ingredient: 'egg', quantity: 2 }, { ingredient: 'spinach', weight: 75 },
      { ingredient: 'lemon', quantity: 0.25 }, { ingredient: 'olive-oil', volume: 5 },
    ],
    carbs: 39, proteins: 19, fat: 16, preparationTime: 600, cookTime: 1080,
    image: 'recipe-sweet-potato-egg-bowl', createdAt: '2025-02-26T06:00:00.000Z',
  },
  {
    slug: 'banana-oat-pancakes',
    title: { en: 'Banana Oat Pancakes', zh: '香蕉燕麥鬆餅' },
    summary: { en: 'Three ingredients that believe they are cake.', zh: '三樣材料，吃起來像蛋糕。' },
    content: {
      en: '<ol><li>Blend the banana, egg and oats until smooth. Wait five minutes so that the batter thickens.</li><li>Fry small pancakes in a lightly oiled pan, two minutes on each side.</li><li>Serve with the yogurt and blueberries.</li></ol><aside><p>Spotty bananas make the sweetest batter.</p></aside>',
      zh: '<ol><li>香蕉、雞蛋和燕麥片打勻，靜置五分鐘讓麵糊變稠。</li><li>平底鍋抹少許油，煎成小鬆餅，每面兩分鐘。</li><li>搭配優格和藍莓享用。</li></ol><aside><p>長斑的香蕉最甜。</p></aside>',
    },
    trainer: 'ines', tags: ['vegetarian', 'fifteen-minutes'], servings: 1,
    ingredients: [
      { ingredient: 'banana', quantity: 1 }, { ingredient: 'egg', quantity: 1 }, { ingredient: 'oats', weight: 40 },
      { ingredient: 'yogurt', weight: 50 }, { ingredient: 'blueberries', weight: 30 }, { ingredient: 'olive-oil', volume: 3 },
    ],
    carbs: 53, proteins: 18, fat: 14, preparationTime: 420, cookTime: 480,
    image: 'recipe-banana-oat-pancakes', createdAt: '2025-03-19T06:00:00.000Z',
  },
  {
    slug: 'tofu-scramble-toast',
    title: { en: 'Tofu Scramble on Toast', zh: '炒豆腐吐司' },
    summary: { en: 'Looks like scrambled eggs, costs half as much.', zh: '看起來像炒蛋，價錢只要一半。' },
    content: {
      en: '<ol><li>Press the tofu between two towels and crumble it with your hands.</li><li>Fry the chopped onion in the oil until golden, add the tofu and soy sauce and let the water cook off.</li><li>Toast the bread, slice the tomatoes and pile everything up.</li></ol>',
      zh: '<ol><li>豆腐用布壓乾，用手捏碎。</li><li>洋蔥切碎，用油炒到金黃，加入豆腐和醬油，炒到水分收乾。</li><li>烤麵包，番茄切片，全部疊上去。</li></ol>',
    },
    trainer: 'lian', tags: ['vegetarian', 'high-protein', 'fifteen-minutes'], servings: 1,
    ingredients: [
      { ingredient: 'tofu', weight: 150 }, { ingredient: 'bread', weight: 80 }, { ingredient: 'tomato', quantity: 1 },
      { ingredient: 'onion', quantity: 0.5 }, { ingredient: 'olive-oil', volume: 5 }, { ingredient: 'soy-sauce', volume: 5 },
    ],
    carbs: 42, proteins: 25, fat: 16, preparationTime: 360, cookTime: 540,
    image: 'recipe-tofu-scramble-toast', createdAt: '2025-04-09T06:00:00.000Z',
  },
  {
    slug: 'sesame-soba-salad',
    title: { en: 'Cold Sesame Soba', zh: '胡麻蕎麥冷麵' },
    summary: { en: 'For days when even the fan is sweating.', zh: '連電風扇都在流汗的日子就吃這個。' },
    content: {
      en: '<ol><li>Cook the noodles for a minute less than the packet says and rinse them under cold water.</li><li>Cut the cucumber and carrot into fine strips.</li><li>Grind the sesame and stir it with soy sauce, sesame oil, honey and a spoon of water.</li><li>Mix everything, lay the halved eggs on top and serve cold.</li></ol>',
      zh: '<ol><li>蕎麥麵比包裝建議少煮一分鐘，沖冷水。</li><li>小黃瓜和紅蘿蔔切細絲。</li><li>黑芝麻磨碎，加醬油、麻油、蜂蜜和一匙水拌勻。</li><li>全部拌在一起，放上對切的蛋，冰涼上桌。</li></ol>',
    },
    trainer: 'lian', tags: ['vegetarian', 'make-ahead'], servings: 1,
    ingredients: [
      { ingredient: 'soba', weight: 80 }, { ingredient: 'cucumber', quantity: 0.5 }, { ingredient: 'carrot', quantity: 0.5 }, { ingredient: 'egg', quantity: 1 },
      { ingredient: 'black-sesame', weight: 10 }, { ingredient: 'soy-sauce', volume: 15 }, { ingredient: 'sesame-oil', volume: 5 }, { ingredient: 'honey', weight: 5 },
    ],
    carbs: 65, proteins: 21, fat: 17, preparationTime: 900, cookTime: 480,
    image: 'recipe-sesame-soba-salad', createdAt: '2025-06-11T06:00:00.000Z',
  },
  {
    slug: 'chicken-quinoa-bowl',
    title: { en: 'Chicken Quinoa Bowl', zh: '雞胸藜麥碗' },
    summary: { en: 'The lunch box that colleagues ask about.', zh: '同事會探頭問的便當。' },
    content: {
      en: '<ol><li>Rinse the quinoa and simmer it in twice as much water for 15 minutes.</li><li>Rub the chicken with salt and half of the oil. Fry it for five minutes on each side, then let it rest before slicing.</li><li>Dice the tomato and avocado and dress them with lemon and the rest of the oil.</li><li>Put the quinoa in a bowl and lay chicken and salad on top.</li></ol><aside><p>Resting keeps the juice in the meat. Five minutes are enough.</p></aside>',
      zh: '<ol><li>藜麥洗淨，加兩倍的水小火煮 15 分鐘。</li><li>雞胸抹鹽和一半的油，每面煎五分鐘，靜置後再切片。</li><li>番茄和酪梨切丁，拌入檸檬汁和剩下的油。</li><li>藜麥盛入碗中，鋪上雞胸和沙拉。</li></ol><aside><p>靜置五分鐘，肉汁才會留在肉裡。</p></aside>',
    },
    trainer: 'yuna', tags: ['high-protein', 'make-ahead'], servings: 1,
    ingredients: [
      { ingredient: 'chicken', weight: 150 }, { ingredient: 'quinoa', weight: 60 }, { ingredient: 'avocado', quantity: 0.5 },
      { ingredient: 'tomato', quantity: 1 }, { ingredient: 'lemon', quantity: 0.5 }, { ingredient: 'olive-oil', volume: 8 },
    ],
    carbs: 41, proteins: 46, fat: 24, preparationTime: 900, cookTime: 1200,
    image: 'recipe-chicken-quinoa-bowl', createdAt: '2025-03-05T06:00:00.000Z',
  },
  {
    slug: 'tuna-rice-balls',
    title: { en: 'Tuna Rice Balls', zh: '鮪魚三角飯糰' },
    summary: { en: 'Fits in a hand, a bag and a busy day.', zh: '放得進手裡、包包裡，也放得進忙碌的一天。' },
    content: {
      en: '<ol><li>Cook the rice and let it cool until you can touch it.</li><li>Drain the tuna and stir it with yogurt, soy sauce and sliced spring onion.</li><li>Wet your hands, press a handful of rice flat, add a spoon of tuna and fold it into a triangle.</li><li>Wrap each ball in a strip of nori just before you eat it.</li></ol>',
      zh: '<ol><li>煮好白飯，放到不燙手。</li><li>鮪魚瀝乾，加優格、醬油和蔥花拌勻。</li><li>手沾水，抓一把飯壓平，放一匙鮪魚，捏成三角形。</li><li>要吃之前再包上海苔。</li></ol>',
    },
    trainer: 'noor', tags: ['make-ahead', 'high-protein'], servings: 1,
    ingredients: [
      { ingredient: 'rice', weight: 80 }, { ingredient: 'tuna', weight: 80 }, { ingredient: 'yogurt', weight: 20 },
      { ingredient: 'spring-onion', quantity: 0.5 }, { ingredient: 'nori', quantity: 1 }, { ingredient: 'soy-sauce', volume: 5 },
    ],
    carbs: 64, proteins: 29, fat: 2, preparationTime: 900, cookTime: 1500,
    image: 'recipe-tuna-rice-balls', createdAt: '2025-05-07T06:00:00.000Z',
  },
  {
    slug: 'tomato-lentil-soup',
    title: { en: 'Tomato Lentil Soup', zh: '番茄紅扁豆湯' },
    summary: { en: 'One pot, one spoon, one blanket.', zh: '一鍋、一匙、一條毯子。' },
    content: {
      en: '<ol><li>Soften the chopped onion and garlic in the oil.</li><li>Add the diced carrot, tomatoes and lentils and stir for a minute.</li><li>Pour in 250 ml of water a portion and simmer for 20 minutes, until the lentils fall apart.</li><li>Season with salt and lemon. Blend half of the soup if you like it creamy.</li></ol>',
      zh: '<ol><li>洋蔥和大蒜切碎，用油炒軟。</li><li>加入紅蘿蔔丁、番茄和紅扁豆，翻炒一分鐘。</li><li>每份倒入 250 毫升水，小火煮 20 分鐘到扁豆化開。</li><li>用鹽和檸檬調味。喜歡濃稠就把一半打成泥。</li></ol>',
    },
    trainer: 'noor', tags: ['vegetarian', 'comfort-food', 'make-ahead'], servings: 1,
    ingredients: [
      { ingredient: 'red-lentils', weight: 60 }, { ingredient: 'tomato', quantity: 1 }, { ingredient: 'carrot', quantity: 0.5 }, { ingredient: 'onion', quantity: 0.5 },
      { ingredient: 'garlic', quantity: 1 }, { ingredient: 'lemon', quantity: 0.5 }, { ingredient: 'olive-oil', volume: 5 },
    ],
    carbs: 45, proteins: 17, fat: 6, preparationTime: 720, cookTime: 1680,
    image: 'recipe-tomato-lentil-soup', createdAt: '2025-10-29T06:00:00.000Z',
  },
  {
    slug: 'shrimp-glass-noodles',
    title: { en: 'Lemon Shrimp Glass Noodles', zh: '檸檬鮮蝦冬粉' },
    summary: { en: 'Light, sour and ready in a quarter of an hour.', zh: '清爽微酸，15 分鐘上桌。' },
    content: {
      en: '<ol><li>Soak the noodles in hot water for five minutes and drain them.</li><li>Boil the shrimp for two minutes, until they curl and turn pink.</li><li>Mix lemon juice, soy sauce, honey, chopped garlic and chili.</li><li>Toss the noodles, shrimp and cucumber strips in the dressing.</li></ol>',
      zh: '<ol><li>冬粉泡熱水五分鐘，瀝乾。</li><li>蝦仁燙兩分鐘，捲起變粉紅就好。</li><li>檸檬汁、醬油、蜂蜜、蒜末和辣椒拌勻。</li><li>把冬粉、蝦仁和小黃瓜絲拌進醬汁。</li></ol>',
    },
    trainer: 'ines', tags: ['fifteen-minutes', 'high-protein'], servings: 1,
    ingredients: [
      { ingredient: 'shrimp', weight: 125 }, { ingredient: 'glass-noodles', weight: 50 }, { ingredient: 'cucumber', quantity: 0.5 }, { ingredient: 'lemon', quantity: 0.5 },
      { ingredient: 'garlic', quantity: 1 }, { ingredient: 'chili', quantity: 0.5 }, { ingredient: 'soy-sauce', volume: 10 }, { ingredient: 'honey', weight: 5 },
    ],
    carbs: 52, proteins: 27, fat: 1, preparationTime: 600, cookTime: 240,
    image: 'recipe-shrimp-glass-noodles', createdAt: '2025-07-02T06:00:00.000Z',
  },
  {
    slug: 'ginger-steamed-cod',
    title: { en: 'Ginger Steamed Cod', zh: '薑絲清蒸鱈魚' },
    summary: { en: 'Ten minutes of steam, no washing-up.', zh: '蒸十分鐘，幾乎不用洗鍋。' },
    content: {
      en: '<ol><li>Put the rice on. Cut the ginger and spring onions into fine strips.</li><li>Lay the fish on a plate with half of the ginger and steam it for ten minutes. Steam the pak choi beside it for the last three.</li><li>Pour off the liquid, add the rest of the ginger and the spring onions, and drizzle with soy sauce.</li><li>Heat the sesame oil until it shimmers and pour it over the top. Listen to it sing.</li></ol>',
      zh: '<ol><li>先煮飯。薑和青蔥切細絲。</li><li>鱈魚放盤中，鋪一半薑絲蒸十分鐘，最後三分鐘把青江菜一起放進去蒸。</li><li>倒掉多餘水分，放上剩下的薑絲和蔥絲，淋醬油。</li><li>麻油加熱到微微冒煙，淋上去，聽它滋滋作響。</li></ol>',
    },
    trainer: 'noor', tags: ['high-protein', 'comfort-food'], servings: 1,
    ingredients: [
      { ingredient: 'cod', weight: 180 }, { ingredient: 'rice', weight: 70 }, { ingredient: 'pak-choi', weight: 100 }, { ingredient: 'ginger', weight: 10 },
      { ingredient: 'spring-onion', quantity: 1 }, { ingredient: 'soy-sauce', volume: 10 }, { ingredient: 'sesame-oil', volume: 5 },
    ],
    carbs: 59, proteins: 40, fat: 7, preparationTime: 600, cookTime: 1500,
    image: 'recipe-ginger-steamed-cod', createdAt: '2025-01-29T06:00:00.000Z',
  },
  {
    slug: 'miso-salmon',
    title: { en: 'Miso Salmon with Greens', zh: '味噌鮭魚佐青江菜' },
    summary: { en: 'The marinade does the cooking, you do the resting.', zh: '調味交給醃料，休息交給妳。' },
    content: {
      en: `<h2>The night before</h2>
<p>Salmon takes up miso <em>slowly</em>. Fifteen minutes are fine, <strong>a night is better</strong>. Any miso will do:</p>
<ul><li>White miso is mild and a little sweet. Take all of it.</li><li>Red miso is saltier. Take half, and twice the honey.</li></ul>
<h2>Today</h2>
<ol><li>Stir miso, honey and a spoon of water and brush it over the salmon.</li><li><p>Cook the rice.</p><p>Rinse it first, until the water stays clear.</p></li><li>Roast the salmon at 200 °C for 12 minutes, until the edges turn brown.</li><li>Fry the pak choi with the garlic for two minutes and serve everything together.</li></ol>
<figure><img src="media:recipe-miso-salmon" alt="Salmon with greens and rice on a dark plate"><figcaption>Brown edges are not burnt, they are the best part.</figcaption></figure>
<blockquote>Set the table first. Then the fish never waits.</blockquote>
<h3>Tomorrow</h3>
<p>Cook a portion more: tomorrow it goes cold into a <a href="veza://recipes/salmon-rice-bowl">salmon rice bowl</a>.</p>
<aside><p>No oven? A lidded pan on low heat takes ten minutes.</p><p>The marinade burns quickly there, so wipe most of it off first.</p></aside>`,
      zh: `<h2>前一晚</h2>
<p>鮭魚吸收味噌的速度<em>很慢</em>。醃十五分鐘可以，<strong>醃一晚更好</strong>。哪一種味噌都行：</p>
<ul><li>白味噌溫和帶甜，份量全下。</li><li>赤味噌比較鹹，減半，蜂蜜加倍。</li></ul>
<h2>今天</h2>
<ol><li>味噌、蜂蜜加一匙水拌勻，刷在鮭魚上。</li><li><p>煮飯。</p><p>先洗米，洗到水變清。</p></li><li>烤箱 200 °C 烤 12 分鐘，邊緣微焦即可。</li><li>青江菜和大蒜炒兩分鐘，一起盛盤。</li></ol>
<figure><img src="media:recipe-miso-salmon" alt="深色盤子上的鮭魚、青菜和白飯"><figcaption>焦黃的邊不是烤焦，是最好吃的地方。</figcaption></figure>
<blockquote>先擺好餐具，魚就不用等人。</blockquote>
<h3>明天</h3>
<p>多煮一份，明天放涼做成<a href="veza://recipes/salmon-rice-bowl">鮭魚飯碗</a>。</p>
<aside><p>沒有烤箱？平底鍋加蓋，小火十分鐘。</p><p>醃料在鍋裡容易焦，下鍋前先擦掉大部分。</p></aside>`,
    },
    trainer: 'yuna', tags: ['high-protein'], servings: 1,
    ingredients: [
      { ingredient: 'salmon', weight: 150 }, { ingredient: 'rice', weight: 70 }, { ingredient: 'pak-choi', weight: 125 }, { ingredient: 'miso', weight: 15 },
      { ingredient: 'honey', weight: 5 }, { ingredient: 'garlic', quantity: 1 }, { ingredient: 'olive-oil', volume: 3 },
    ],
    carbs: 65, proteins: 40, fat: 24, preparationTime: 1200, cookTime: 1500,
    image: 'recipe-miso-salmon', createdAt: '2025-04-23T06:00:00.000Z',
  },
  {
    slug: 'lighter-mapo-tofu',
    title: { en: 'Lighter Mapo Tofu', zh: '清爽版麻婆豆腐' },
    summary: { en: 'All of the heat, a third of the oil.', zh: '辣度不減，油少三分之二。' },
    content: {
      en: '<ol><li>Cut the tofu into cubes and let them stand in hot salted water.</li><li>Fry the pork until crumbly. Add chopped garlic, ginger and chili and fry until it smells good.</li><li>Stir in the miso, soy sauce and 70 ml of water a portion, slide in the drained tofu and simmer for six minutes.</li><li>Finish with spring onions and serve over the rice.</li></ol>',
      zh: '<ol><li>豆腐切塊，泡在熱鹽水裡。</li><li>絞肉炒散，加入蒜末、薑末和辣椒炒香。</li><li>加味噌、醬油和水（每份 70 毫升），放入瀝乾的豆腐，小火煮六分鐘。</li><li>撒上蔥花，淋在白飯上。</li></ol>',
    },
    trainer: 'ines', tags: ['high-protein', 'comfort-food'], servings: 1,
    ingredients: [
      { ingredient: 'tofu', weight: 150 }, { ingredient: 'minced-pork', weight: 50 }, { ingredient: 'rice', weight: 70 }, { ingredient: 'miso', weight: 7 },
      { ingredient: 'soy-sauce', volume: 7 }, { ingredient: 'garlic', quantity: 1 }, { ingredient: 'ginger', weight: 5 }, { ingredient: 'chili', quantity: 0.5 }, { ingredient: 'spring-onion', quantity: 1 },
    ],
    carbs: 62, proteins: 32, fat: 14, preparationTime: 780, cookTime: 1380,
    image: 'recipe-lighter-mapo-tofu', createdAt: '2025-08-20T06:00:00.000Z',
  },
  {
    slug: 'mushroom-chicken-soup',
    title: { en: 'Shiitake Chicken Soup', zh: '香菇雞湯' },
    summary: { en: 'Grandmother was right about soup.', zh: '關於雞湯，阿嬤說得對。' },
    content: {
      en: '<ol><li>Cut the chicken into large pieces, cover it with boiling water for a minute and drain it.</li><li>Put chicken, halved shiitake and sliced ginger into a pot with 400 ml of fresh water a portion.</li><li>Simmer gently for 30 minutes without stirring.</li><li>Add the carrot for the last ten minutes and season with salt.</li></ol>',
      zh: '<ol><li>雞肉切大塊，滾水燙一分鐘後瀝乾。</li><li>雞肉、對切的香菇和薑片放入鍋中，每份加 400 毫升清水。</li><li>小火慢燉 30 分鐘，不要攪動。</li><li>最後十分鐘加入紅蘿蔔，用鹽調味。</li></ol>',
    },
    trainer: 'noor', tags: ['comfort-food', 'high-protein'], servings: 1,
    ingredients: [
      { ingredient: 'chicken', weight: 150 }, { ingredient: 'shiitake', weight: 50 }, { ingredient: 'carrot', quantity: 0.5 }, { ingredient: 'ginger', weight: 8 }, { ingredient: 'sesame-oil', volume: 2 },
    ],
    carbs: 7, proteins: 36, fat: 5, preparationTime: 600, cookTime: 2100,
    image: 'recipe-mushroom-chicken-soup', createdAt: '2025-11-12T06:00:00.000Z',
  },
  {
    slug: 'beef-and-broccoli',
    title: { en: 'Beef and Broccoli', zh: '青花菜炒牛肉' },
    summary: { en: 'Iron, the kind you can eat.', zh: '不用舉、直接吃的「鐵」。' },
    content: {
      en: '<ol><li>Cook the rice. Slice the beef thinly across the grain and mix it with half of the soy sauce.</li><li>Blanch the broccoli for one minute.</li><li>Sear the beef in very hot oil for a minute and take it out.</li><li>Fry the garlic, return beef and broccoli, add the rest of the soy sauce and toss twice.</li></ol>',
      zh: '<ol><li>煮飯。牛肉逆紋切薄片，拌入一半醬油。</li><li>青花菜燙一分鐘。</li><li>大火熱油，牛肉快炒一分鐘後盛出。</li><li>爆香大蒜，牛肉和青花菜回鍋，加剩下的醬油翻兩下就好。</li></ol>',
    },
    trainer: 'yuna', tags: ['high-protein'], servings: 1,
    ingredients: [
      { ingredient: 'beef', weight: 140 }, { ingredient: 'broccoli', weight: 150 }, { ingredient: 'rice', weight: 70 },
      { ingredient: 'garlic', quantity: 1 }, { ingredient: 'soy-sauce', volume: 15 }, { ingredient: 'olive-oil', volume: 8 },
    ],
    carbs: 63, proteins: 41, fat: 17, preparationTime: 840, cookTime: 1500,
    image: 'recipe-beef-and-broccoli', createdAt: '2025-05-28T06:00:00.000Z',
  },
  {
    slug: 'pumpkin-chickpea-curry',
    title: { en: 'Pumpkin Chickpea Curry', zh: '南瓜鷹嘴豆咖哩' },
    summary: { en: 'Cooks itself while you stretch.', zh: '妳去伸展，它自己會煮好。' },
    content: {
      en: '<ol><li>Fry the chopped onion, garlic and ginger in the oil with curry powder, half a spoon a portion.</li><li>Add the pumpkin in cubes, the chickpeas, the coconut milk and 50 ml of water a portion.</li><li>Simmer for 20 minutes, until the pumpkin is soft at the edges.</li><li>Stir in the spinach, season with salt and let it rest for five minutes.</li></ol>',
      zh: '<ol><li>洋蔥、大蒜和薑切碎，每份加半匙咖哩粉，用油炒香。</li><li>加入南瓜塊、鷹嘴豆、椰奶和水（每份 50 毫升）。</li><li>小火煮 20 分鐘，南瓜邊緣變軟。</li><li>拌入菠菜，用鹽調味，靜置五分鐘。</li></ol>',
    },
    trainer: 'lian', tags: ['vegetarian', 'comfort-food', 'make-ahead'], servings: 1,
    ingredients: [
      { ingredient: 'pumpkin', weight: 150 }, { ingredient: 'chickpeas', weight: 100 }, { ingredient: 'coconut-milk', volume: 60 }, { ingredient: 'spinach', weight: 40 },
      { ingredient: 'onion', quantity: 0.5 }, { ingredient: 'garlic', quantity: 1 }, { ingredient: 'ginger', weight: 5 }, { ingredient: 'olive-oil', volume: 4 },
    ],
    carbs: 37, proteins: 13, fat: 17, preparationTime: 900, cookTime: 1800,
    image: 'recipe-pumpkin-chickpea-curry', createdAt: '2025-10-08T06:00:00.000Z',
  },
  {
    slug: 'garlic-edamame',
    title: { en: 'Garlic Edamame', zh: '蒜香毛豆' },
    summary: { en: 'A snack that keeps your hands busy.', zh: '讓雙手有事做的點心。' },
    content: {
      en: '<ol><li>Boil the edamame in salted water for four minutes and drain them.</li><li>Warm the sesame oil with the chopped garlic and chili.</li><li>Toss the pods in the oil with a pinch of salt. Eat warm or cold.</li></ol>',
      zh: '<ol><li>毛豆用鹽水煮四分鐘，瀝乾。</li><li>麻油加蒜末和辣椒，小火加熱。</li><li>把毛豆拌進油裡，加一點鹽，冷熱都好吃。</li></ol>',
    },
    trainer: 'ines', tags: ['fifteen-minutes', 'vegetarian', 'high-protein'], servings: 1,
    ingredients: [{ ingredient: 'edamame', weight: 200 }, { ingredient: 'garlic', quantity: 1 }, { ingredient: 'chili', quantity: 0.5 }, { ingredient: 'sesame-oil', volume: 3 }],
    carbs: 6, proteins: 12, fat: 8, preparationTime: 300, cookTime: 360,
    image: 'recipe-garlic-edamame', createdAt: '2025-07-23T06:00:00.000Z',
  },
  {
    slug: 'black-sesame-bites',
    title: { en: 'Black Sesame Bites', zh: '黑芝麻能量球' },
    summary: { en: 'Small reasons to keep walking.', zh: '一顆一顆，都是繼續走下去的理由。' },
    content: {
      en: '<ol><li>Toast the almonds and sesame in a dry pan until they smell nutty. Let them cool.</li><li>Blend them with the dates and oats until the mixture sticks together.</li><li>Roll balls with wet hands, two a portion, and chill them for half an hour.</li></ol><aside><p>Make six portions at once. They keep for a week in the fridge, if nobody finds them.</p></aside>',
      zh: '<ol><li>杏仁和黑芝麻用乾鍋炒香，放涼。</li><li>加入椰棗和燕麥片，打到可以黏在一起。</li><li>手沾水，每份搓成兩顆，冷藏半小時。</li></ol><aside><p>一次做六份吧。冷藏可放一週，前提是沒被家人發現。</p></aside>',
    },
    trainer: 'lian', tags: ['vegetarian', 'make-ahead'], servings: 1,
    ingredients: [{ ingredient: 'dates', weight: 25 }, { ingredient: 'almonds', weight: 13 }, { ingredient: 'oats', weight: 10 }, { ingredient: 'black-sesame', weight: 7 }],
    carbs: 26, proteins: 6, fat: 11, preparationTime: 1200, cookTime: 300,
    image: 'recipe-black-sesame-bites', createdAt: '2025-09-10T06:00:00.000Z',
  },
  {
    slug: 'papaya-soy-smoothie',
    title: { en: 'Papaya Soy Smoothie', zh: '木瓜豆漿' },
    summary: { en: 'The night-market classic with more protein and no sugar.', zh: '夜市經典，蛋白質更多、不加糖。' },
    content: {
      en: '<ol><li>Peel the papaya, take out the seeds and cut it into pieces.</li><li>Blend it with the soy milk and banana until smooth.</li><li>Drink at once: papaya turns bitter when it waits.</li></ol>',
      zh: '<ol><li>木瓜去皮去籽，切塊。</li><li>加入豆漿和香蕉打到滑順。</li><li>趁新鮮喝完，放久會變苦。</li></ol>',
    },
    trainer: 'ines', tags: ['fifteen-minutes', 'vegetarian'], servings: 1,
    ingredients: [{ ingredient: 'papaya', weight: 200 }, { ingredient: 'soy-milk', volume: 200 }, { ingredient: 'banana', quantity: 0.5 }],
    carbs: 33, proteins: 9, fat: 4, preparationTime: 300, cookTime: 0,
    image: 'recipe-papaya-soy-smoothie', createdAt: '2025-06-25T06:00:00.000Z',
  },
  {
    slug: 'yogurt-berry-bark',
    title: { en: 'Frozen Yogurt Bark', zh: '冰凍優格脆片' },
    summary: { en: 'Break off a piece, close the freezer, repeat.', zh: '掰一片，關上冷凍庫，再來一次。' },
    content: {
      en: '<ol><li>Stir the yogurt with the honey.</li><li>Spread it a finger thick on baking paper and scatter the blueberries and chopped almonds over it.</li><li>Freeze for three hours and break it into pieces.</li></ol>',
      zh: '<ol><li>優格加蜂蜜拌勻。</li><li>在烘焙紙上抹成一指厚，撒上藍莓和碎杏仁。</li><li>冷凍三小時，掰成小片。</li></ol>',
    },
    trainer: 'noor', tags: ['vegetarian', 'make-ahead'], servings: 1,
    ingredients: [{ ingredient: 'yogurt', weight: 100 }, { ingredient: 'blueberries', weight: 25 }, { ingredient: 'almonds', weight: 8 }, { ingredient: 'honey', weight: 5 }],
    carbs: 12, proteins: 11, fat: 9, preparationTime: 480, cookTime: 0,
    image: 'recipe-yogurt-berry-bark', createdAt: '2025-08-06T06:00:00.000Z',
  },
  ...kitchen,
];

/**
 * Each list holds recipe slugs rather than recipe objects, so one recipe can sit in several lists
 * without being copied: miso-salmon is in trending and dinner, papaya-soy-smoothie in breakfast
 * and snack. Slugs such as hot-pot-for-many are not among the entries written out above, so they
 * resolve only if the kitchen spread supplies them. Membership is kept by hand: a recipe added to
 * the array above joins no list until its slug is entered here, and a renamed or deleted one must
 * be updated in every list that names it. Tags play no part in the grouping.
 */
export const recipeLists: RecipeList[] = [
  { slug: 'trending', recipes: ['hot-pot-for-many', 'miso-salmon', 'blueberry-overnight-oats'] },
  {
    slug: 'breakfast',
    recipes: ['blueberry-overnight-oats', 'scallion-egg-crepe', 'sweet-potato-egg-bowl', 'banana-oat-pancakes', 'tofu-scramble-toast', 'papaya-soy-smoothie', 'savoury-soy-milk', 'pumpkin-oat-porridge', 'spinach-egg-toast', 'papaya-yogurt-bowl', 'chia-night-pudding', 'avocado-egg-rice', 'toasted-oat-crunch'],
  },
  {
    slug: 'lunch',
    recipes: ['sesame-soba-salad', 'chicken-quinoa-bowl', 'tuna-rice-balls', 'tomato-lentil-soup', 'shrimp-glass-noodles', 'tomato-egg-noodles', 'salmon-rice-bowl', 'chickpea-cucumber-salad', 'beef-onion-rice', 'shrimp-avocado-salad', 'miso-tofu-soba'],
  },
  {
    slug: 'dinner',
    recipes: ['ginger-steamed-cod', 'miso-salmon', 'lighter-mapo-tofu', 'mushroom-chicken-soup', 'beef-and-broccoli', 'pumpkin-chickpea-curry', 'beef-onion-rice', 'miso-tofu-soba', 'hot-pot-for-many', 'garlic-shrimp-broccoli', 'pork-tofu-clay-pot', 'sweet-potato-chickpea-tray'],
  },
  {
    slug: 'snack',
    recipes: ['garlic-edamame', 'black-sesame-bites', 'papaya-soy-smoothie', 'yogurt-berry-bark', 'papaya-yogurt-bowl', 'chia-night-pudding', 'cucumber-miso-sticks', 'banana-ice', 'stuffed-dates', 'sesame-dressing', 'honey-lemon-edamame', 'tuna-avocado-cups', 'toasted-oat-crunch'],
  },
];
