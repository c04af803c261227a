import type { Recipe } from '../types';

/** Everyday cooking of the whole team. */
export const kitchen: Recipe[] = [
  {
    slug: 'savoury-soy-milk',
    title: { en: 'Savoury Soy Milk', zh: '鹹豆漿' },
    summary: { en: 'It curdles, and that is the point.', zh: '就是要它結成一朵一朵的豆花。' },
    content: {
      en: '<ol><li>Slice the spring onion and put it into a bowl with the soy sauce and a spoon of vinegar.</li><li>Heat the soy milk until it steams at the edge. It should not boil.</li><li>Pour it into the bowl from a little height and do not stir. Wait one minute while it sets.</li><li>Beat in the soft-boiled egg and finish with sesame oil.</li></ol>',
      zh: '<ol><li>青蔥切細，放入碗中，加醬油和一匙白醋。</li><li>豆漿加熱到邊緣冒煙，不要煮滾。</li><li>從高一點的地方沖進碗裡，不要攪拌，等一分鐘讓它凝結。</li><li>放上半熟蛋，淋一點麻油。</li></ol>',
    },
    trainer: 'noor', tags: ['vegetarian', 'fifteen-minutes', 'one-pot'], servings: 1,
    ingredients: [
      { ingredient: 'soy-milk', volume: 350 }, { ingredient: 'egg', quantity: 1 }, { ingredient: 'spring-onion', quantity: 1 }, { ingredient: 'soy-sauce', volume: 10 }, { ingredient: 'sesame-oil', volume: 5 },
    ],
    carbs: 5, proteins: 20, fat: 16, preparationTime: 300, cookTime: 420,
    image: 'recipe-savoury-soy-milk', createdAt: '2025-03-12T06:00:00.000Z',
  },
  {
    slug: 'pumpkin-oat-porridge',
    title: { en: 'Pumpkin Porridge', zh: '南瓜燕麥粥' },
    summary: { en: 'Orange, warm and sweet without sugar.', zh: '橘橘的、暖暖的，不加糖也甜。' },
    content: {
      en: '<ol><li>Dice the pumpkin small and steam it for ten minutes.</li><li>Mash half of it and put it into a pot with the oats and milk.</li><li>Simmer for five minutes and stir, so that nothing sticks.</li><li>Top with the rest of the pumpkin, almonds and a thread of honey.</li></ol>',
      zh: '<ol><li>南瓜切小丁，蒸十分鐘。</li><li>一半壓成泥，和燕麥片、鮮奶一起下鍋。</li><li>小火煮五分鐘，邊煮邊攪拌，避免黏鍋。</li><li>放上剩下的南瓜和杏仁，淋一點蜂蜜。</li></ol>',
    },
    trainer: 'lian', tags: ['vegetarian', 'comfort-food', 'one-pot'], servings: 1,
    ingredients: [
      { ingredient: 'pumpkin', weight: 150 }, { ingredient: 'oats', weight: 40 }, { ingredient: 'milk', volume: 200 }, { ingredient: 'almonds', weight: 10 }, { ingredient: 'honey', weight: 5 },
    ],
    carbs: 50, proteins: 15, fat: 15, preparationTime: 600, cookTime: 900,
    image: 'recipe-pumpkin-oat-porridge', createdAt: '2025-10-22T06:00:00.000Z',
  },
  {
    slug: 'spinach-egg-toast',
    title: { en: 'Green Toast With Egg', zh: '菠菜蛋吐司' },
    summary: { en: 'Five minutes from bed to plate.', zh: '從起床到上桌只要五分鐘。' },
    content: {
      en: '<ol><li>Toast the bread.</li><li>Wilt the spinach in a hot pan with the garlic and the oil, for one minute only.</li><li>Break the eggs into the same pan, put a lid on and wait for two minutes.</li><li>Everything goes on the bread, with pepper on top.</li></ol>',
      zh: '<ol><li>先烤麵包。</li><li>熱鍋加油和蒜末，菠菜炒一分鐘就好。</li><li>在同一個鍋裡打蛋，蓋上鍋蓋等兩分鐘。</li><li>全部放到麵包上，撒黑胡椒。</li></ol>',
    },
    trainer: 'yuna', tags: ['vegetarian', 'fifteen-minutes', 'high-protein'], servings: 1,
    ingredients: [
      { ingredient: 'bread', weight: 70 }, { ingredient: 'egg', quantity: 2 }, { ingredient: 'spinach', weight: 100 }, { ingredient: 'garlic', quantity: 1 }, { ingredient: 'olive-oil', volume: 5 },
    ],
    carbs: 32, proteins: 25, fat: 17, preparationTime: 180, cookTime: 300,
    image: 'recipe-spinach-egg-toast', createdAt: '2025-06-04T06:00:00.000Z',
  },
  {
    slug: 'papaya-yogurt-bowl',
    title: { en: 'Papaya Boat', zh: '木瓜優格船' },
    summary: { en: 'The bowl grows on a tree.', zh: '這個碗是樹上長出來的。' },
    content: {
      en: '<ol><li>Halve the papaya and spoon out the seeds.</li><li>Fill the hollow with yogurt.</li><li>Scatter blueberries and chia seeds over it and squeeze a little lemon on top.</li></ol>',
      zh: '<ol><li>木瓜對切，挖掉籽。</li><li>在中間的凹槽填滿優格。</li><li>撒上藍莓和奇亞籽，擠一點檸檬汁。</li></ol>',
    },
    trainer: 'ines', tags: ['vegetarian', 'no-cooking', 'sweet'], servings: 1,
    ingredients: [
      { ingredient: 'papaya', weight: 200 }, { ingredient: 'yogurt', weight: 75 }, { ingredient: 'blueberries', weight: 30 }, { ingredient: 'chia-seeds', weight: 5 }, { ingredient: 'lemon', quantity: 0.5 },
    ],
    carbs: 28, proteins: 8, fat: 6, preparationTime: 420, cookTime: 0,
    image: 'recipe-papaya-yogurt-bowl', createdAt: '2025-07-30T06:00:00.000Z',
  },
  {
    slug: 'chia-night-pudding',
    title: { en: 'Midnight Pudding', zh: '半夜布丁' },
    summary: { en: 'You sleep, it sets.', zh: '妳睡覺，它凝固。' },
    content: {
      en: '<ol><li>Stir the chia seeds into the soy milk with the honey. Stir again after ten minutes, or it clumps.</li><li>Leave it in the fridge overnight.</li><li>Slice the banana over it in the morning.</li></ol>',
      zh: '<ol><li>奇亞籽加豆漿和蜂蜜拌勻，十分鐘後再攪一次，才不會結塊。</li><li>冷藏一晚。</li><li>早上切上香蕉。</li></ol>',
    },
    trainer: 'noor', tags: ['vegetarian', 'make-ahead', 'no-cooking', 'sweet'], servings: 1,
    ingredients: [
      { ingredient: 'chia-seeds', weight: 25 }, { ingredient: 'soy-milk', volume: 200 }, { ingredient: 'honey', weight: 8 }, { ingredient: 'banana', quantity: 0.5 },
    ],
    carbs: 22, proteins: 12, fat: 12, preparationTime: 300, cookTime: 0,
    image: 'recipe-chia-night-pudding', createdAt: '2025-08-27T06:00:00.000Z',
  },
  {
    slug: 'avocado-egg-rice',
    title: { en: 'Avocado Egg Rice', zh: '酪梨蛋拌飯' },
    summary: { en: 'Leftover rice, first-class breakfast.', zh: '昨天的飯，頭等艙的早餐。' },
    content: {
      en: '<ol><li>Warm the rice with a spoon of water and a lid on top.</li><li>Fry the egg until its edge is lace.</li><li>Slice the avocado, lay everything on the rice and season with soy sauce, sesame oil and nori.</li></ol>',
      zh: '<ol><li>白飯加一匙水，蓋上蓋子加熱。</li><li>煎蛋煎到邊緣酥脆。</li><li>酪梨切片，全部鋪在飯上，加醬油、麻油和海苔。</li></ol>',
    },
    trainer: 'ines', tags: ['vegetarian', 'fifteen-minutes'], servings: 1,
    ingredients: [
      { ingredient: 'rice', weight: 60 }, { ingredient: 'egg', quantity: 1 }, { ingredient: 'avocado', quantity: 0.5 },
      { ingredient: 'nori', quantity: 0.5 }, { ingredient: 'soy-sauce', volume: 8 }, { ingredient: 'sesame-oil', volume: 3 },
    ],
    carbs: 50, proteins: 13, fat: 19, preparationTime: 300, cookTime: 600,
    image: 'recipe-avocado-egg-rice', createdAt: '2025-09-17T06:00:00.000Z',
  },
  {
    slug: 'tomato-egg-noodles',
    title: { en: 'Tomato Egg Noodles', zh: '番茄蛋麵' },
    summary: { en: 'What every Taiwanese kitchen knows by heart.', zh: '每個台灣廚房都會背的那一道。' },
    content: {
      en: '<ol><li>Scramble the eggs softly and take them out.</li><li>Fry the tomatoes in wedges until they give up their juice, add 200 ml of water a portion and the soy sauce.</li><li>Cook the noodles in this broth.</li><li>Return the eggs and scatter spring onions over everything.</li></ol>',
      zh: '<ol><li>雞蛋炒到半熟先盛出。</li><li>番茄切塊炒出汁，加水（每份 200 毫升）和醬油。</li><li>麵條直接放進湯裡煮熟。</li><li>雞蛋回鍋，撒上蔥花。</li></ol>',
    },
    trainer: 'yuna', tags: ['vegetarian', 'comfort-food', 'one-pot'], servings: 1,
    ingredients: [
      { ingredient: 'soba', weight: 80 }, { ingredient: 'tomato', quantity: 1.5 }, { ingredient: 'egg', quantity: 2 },
      { ingredient: 'spring-onion', quantity: 1 }, { ingredient: 'soy-sauce', volume: 10 }, { ingredient: 'olive-oil', volume: 5 },
    ],
    carbs: 65, proteins: 28, fat: 17, preparationTime: 480, cookTime: 900,
    image: 'recipe-tomato-egg-noodles', createdAt: '2025-05-14T06:00:00.000Z',
  },
  {
    slug: 'salmon-rice-bowl',
    title: { en: 'Salmon Rice Bowl', zh: '鮭魚飯碗' },
    summary: { en: 'Lunch with a view of the sea, wherever you sit.', zh: '坐在哪裡吃，都像看得到海。' },
    content: {
      en: '<ol><li>Cook the rice.</li><li>Fry the salmon skin side down for six minutes, turn it for one and pull it into large flakes.</li><li>Slice cucumber and avocado and lay everything over the rice in stripes.</li><li>Dress with soy sauce and lemon, and crumble nori on top.</li></ol>',
      zh: '<ol><li>先煮飯。</li><li>鮭魚皮朝下煎六分鐘，翻面一分鐘，剝成大塊。</li><li>小黃瓜和酪梨切片，和鮭魚一起排在飯上。</li><li>淋醬油和檸檬汁，撒上海苔碎。</li></ol>',
    },
    trainer: 'zoe', tags: ['high-protein', 'fish'], servings: 1,
    ingredients: [
      { ingredient: 'salmon', weight: 130 }, { ingredient: 'rice', weight: 75 }, { ingredient: 'cucumber', quantity: 0.5 }, { ingredient: 'avocado', quantity: 0.5 },
      { ingredient: 'nori', quantity: 0.5 }, { ingredient: 'soy-sauce', volume: 10 }, { ingredient: 'lemon', quantity: 0.5 },
    ],
    carbs: 66, proteins: 35, fat: 29, preparationTime: 900, cookTime: 1500,
    image: 'recipe-salmon-rice-bowl', createdAt: '2025-09-03T06:00:00.000Z',
  },
  {
    slug: 'chickpea-cucumber-salad',
    title: { en: 'Crunchy Chickpea Salad', zh: '爽脆鷹嘴豆沙拉' },
    summary: { en: 'Holds out until lunch, and so do you.', zh: '放到中午還是脆的，妳也撐得到中午。' },
    content: {
      en: '<ol><li>Crush the cucumber with the flat of a knife and salt it for five minutes.</li><li>Halve the tomatoes and slice the onion paper-thin.</li><li>Toss everything with the chickpeas, lemon and oil.</li></ol>',
      zh: '<ol><li>小黃瓜拍碎，加鹽靜置五分鐘。</li><li>番茄對切，洋蔥切到透光的薄片。</li><li>和鷹嘴豆、檸檬汁、橄欖油一起拌勻。</li></ol>',
    },
    trainer: 'lian', tags: ['vegetarian', 'no-cooking', 'make-ahead'], servings: 1,
    ingredients: [
      { ingredient: 'chickpeas', weight: 150 }, { ingredient: 'cucumber', quantity: 1 }, { ingredient: 'tomato', quantity: 1 },
      { ingredient: 'onion', quantity: 0.5 }, { ingredient: 'lemon', quantity: 0.5 }, { ingredient: 'olive-oil', volume: 8 },
    ],
    carbs: 46, proteins: 15, fat: 12, preparationTime: 900, cookTime: 0,
    image: 'recipe-chickpea-cucumber-salad', createdAt: '2025-07-16T06:00:00.000Z',
  },
  {
    slug: 'beef-onion-rice',
    title: { en: 'Beef and Onion Rice', zh: '洋蔥牛肉飯' },
    summary: { en: 'Faster than the delivery, and still hot.', zh: '比外送快，而且是熱的。' },
    content: {
      en: '<ol><li>Cook the rice and slice the onion.</li><li>Let the onion soften in the oil for eight minutes.</li><li>Add the beef in thin slices, soy sauce and honey, and stir until it is just cooked.</li><li>Slide it onto the rice with an egg in the middle.</li></ol>',
      zh: '<ol><li>煮飯，洋蔥切絲。</li><li>用油把洋蔥慢慢炒軟，約八分鐘。</li><li>加入牛肉片、醬油和蜂蜜，炒到剛熟。</li><li>鋪在飯上，中間放一顆蛋。</li></ol>',
    },
    trainer: 'yuna', tags: ['high-protein', 'comfort-food'], servings: 1,
    ingredients: [
      { ingredient: 'beef', weight: 125 }, { ingredient: 'onion', quantity: 0.5 }, { ingredient: 'rice', weight: 75 }, { ingredient: 'egg', quantity: 1 },
      { ingredient: 'soy-sauce', volume: 12 }, { ingredient: 'honey', weight: 5 }, { ingredient: 'olive-oil', volume: 3 },
    ],
    carbs: 70, proteins: 41, fat: 15, preparationTime: 600, cookTime: 1500,
    image: 'recipe-beef-onion-rice', createdAt: '2025-11-05T06:00:00.000Z',
  },
  {
    slug: 'shrimp-avocado-salad',
    title: { en: 'Shrimp and Avocado Salad', zh: '鮮蝦酪梨沙拉' },
    summary: { en: 'Looks like a restaurant, takes like a snack.', zh: '看起來像餐廳，做起來像點心。' },
    content: {
      en: '<ol><li>Boil the shrimp for two minutes and cool them.</li><li>Cut the avocado and tomatoes into pieces of the same size.</li><li>Mix with lemon, oil and chili, and serve on spinach leaves.</li></ol>',
      zh: '<ol><li>蝦仁燙兩分鐘，放涼。</li><li>酪梨和番茄切成一樣大小。</li><li>加檸檬汁、橄欖油和辣椒拌勻，鋪在菠菜葉上。</li></ol>',
    },
    trainer: 'zoe', tags: ['fifteen-minutes', 'high-protein', 'fish'], servings: 1,
    ingredients: [
      { ingredient: 'shrimp', weight: 125 }, { ingredient: 'avocado', quantity: 0.5 }, { ingredient: 'tomato', quantity: 1 }, { ingredient: 'spinach', weight: 30 },
      { ingredient: 'lemon', quantity: 0.5 }, { ingredient: 'chili', quantity: 0.5 }, { ingredient: 'olive-oil', volume: 5 },
    ],
    carbs: 7, proteins: 29, fat: 17, preparationTime: 600, cookTime: 180,
    image: 'recipe-shrimp-avocado-salad', createdAt: '2025-08-13T06:00:00.000Z',
  },
  {
    slug: 'miso-tofu-soba',
    title: { en: 'Miso Soup That Fills You', zh: '吃得飽的味噌湯' },
    summary: { en: 'A soup with a full-time job.', zh: '一碗湯，就是一餐。' },
    content: {
      en: '<ol><li>Bring half a litre of water a portion with the halved shiitake to a simmer.</li><li>Cook the soba in it for four minutes, with the pak choi for the last one.</li><li>Take the pot off the heat, stir in the miso and slide in the tofu.</li><li>Scatter spring onions on top.</li></ol><aside><p>Miso does not like to boil: it loses its scent.</p></aside>',
      zh: '<ol><li>每份半公升水，加對切的香菇，煮到微滾。</li><li>放入蕎麥麵煮四分鐘，最後一分鐘加青江菜。</li><li>離火，拌入味噌，放進豆腐。</li><li>撒上蔥花。</li></ol><aside><p>味噌不要煮滾，香氣才不會跑掉。</p></aside>',
    },
    trainer: 'noor', tags: ['vegetarian', 'one-pot', 'comfort-food'], servings: 1,
    ingredients: [
      { ingredient: 'soba', weight: 60 }, { ingredient: 'tofu', weight: 150 }, { ingredient: 'shiitake', weight: 50 },
      { ingredient: 'pak-choi', weight: 75 }, { ingredient: 'miso', weight: 20 }, { ingredient: 'spring-onion', quantity: 0.5 },
    ],
    carbs: 54, proteins: 33, fat: 14, preparationTime: 480, cookTime: 720,
    image: 'recipe-miso-tofu-soba', createdAt: '2025-12-01T06:00:00.000Z',
  },
  {
    slug: 'hot-pot-for-many',
    title: { en: 'Hot Pot for Many', zh: '揪團火鍋' },
    summary: { en: 'One pot, many chairs, no phone.', zh: '一鍋、一圈椅子、零支手機。' },
    content: {
      en: '<ol><li>Simmer the ginger, spring onions and shiitake for half an hour, in 400 ml of water a person. This is the broth.</li><li>Cut chicken, beef, tofu, pumpkin and greens into bites and arrange them on large plates.</li><li>Soak the glass noodles.</li><li>Set the pot in the middle. Everyone cooks for the person on her left.</li></ol><aside><p>Buy twice as many greens as you think. They shrink, and the talk grows.</p></aside>',
      zh: '<ol><li>薑、青蔥和香菇加水（每人 400 毫升），小火煮半小時當湯底。</li><li>雞肉、牛肉、豆腐、南瓜和青菜切成一口大小，排在大盤上。</li><li>冬粉泡軟。</li><li>鍋子放中間，每個人幫左邊的人煮。</li></ol><aside><p>青菜買妳覺得夠的兩倍。菜會縮水，聊天會變長。</p></aside>',
    },
    trainer: 'ines', tags: ['for-many', 'comfort-food', 'high-protein', 'one-pot'], servings: 1,
    ingredients: [
      { ingredient: 'chicken', weight: 100 }, { ingredient: 'beef', weight: 85 }, { ingredient: 'tofu', weight: 100 }, { ingredient: 'pumpkin', weight: 75 }, { ingredient: 'pak-choi', weight: 100 },
      { ingredient: 'shiitake', weight: 40 }, { ingredient: 'glass-noodles', weight: 40 }, { ingredient: 'ginger', weight: 7 }, { ingredient: 'spring-onion', quantity: 1 }, { ingredient: 'soy-sauce', volume: 10 },
    ],
    carbs: 49, proteins: 59, fat: 14, preparationTime: 2700, cookTime: 2400,
    image: 'recipe-hot-pot-for-many', createdAt: '2025-12-05T06:00:00.000Z',
  },
  {
    slug: 'garlic-shrimp-broccoli',
    title: { en: 'Garlic Shrimp and Broccoli', zh: '蒜香蝦仁青花菜' },
    summary: { en: 'Green, pink, done.', zh: '綠的、粉的，上桌。' },
    content: {
      en: '<ol><li>Blanch the broccoli for one minute.</li><li>Fry the garlic gently until it is golden, add the shrimp and turn them once.</li><li>Toss in the broccoli with a pinch of salt and the lemon.</li></ol>',
      zh: '<ol><li>青花菜燙一分鐘。</li><li>蒜末小火炒到金黃，放入蝦仁，翻一次面。</li><li>加入青花菜、一點鹽和檸檬汁拌炒。</li></ol>',
    },
    trainer: 'zoe', tags: ['fifteen-minutes', 'high-protein', 'fish', 'low-carb'], servings: 1,
    ingredients: [
      { ingredient: 'shrimp', weight: 150 }, { ingredient: 'broccoli', weight: 200 }, { ingredient: 'garlic', quantity: 2 }, { ingredient: 'lemon', quantity: 0.5 }, { ingredient: 'olive-oil', volume: 8 },
    ],
    carbs: 12, proteins: 37, fat: 9, preparationTime: 480, cookTime: 420,
    image: 'recipe-garlic-shrimp-broccoli', createdAt: '2025-10-15T06:00:00.000Z',
  },
  {
    slug: 'pork-tofu-clay-pot',
    title: { en: 'Clay-Pot Tofu', zh: '砂鍋豆腐' },
    summary: { en: 'It arrives still talking.', zh: '端上桌時還在咕嚕咕嚕說話。' },
    content: {
      en: '<ol><li>Fry the minced pork with ginger until brown.</li><li>Add the shiitake, soy sauce and 100 ml of water a portion and let it come to a simmer.</li><li>Lay in the tofu in thick slices, cover and leave it alone for ten minutes.</li><li>Finish with pak choi and sesame oil.</li></ol>',
      zh: '<ol><li>絞肉加薑末炒到上色。</li><li>放香菇、醬油和水（每份 100 毫升），煮到微滾。</li><li>豆腐切厚片放入，蓋上蓋子，十分鐘都不要動它。</li><li>最後放青江菜和麻油。</li></ol>',
    },
    trainer: 'noor', tags: ['comfort-food', 'high-protein', 'one-pot', 'low-carb'], servings: 1,
    ingredients: [
      { ingredient: 'tofu', weight: 200 }, { ingredient: 'minced-pork', weight: 65 }, { ingredient: 'shiitake', weight: 40 }, { ingredient: 'pak-choi', weight: 65 },
      { ingredient: 'ginger', weight: 5 }, { ingredient: 'soy-sauce', volume: 10 }, { ingredient: 'sesame-oil', volume: 2 },
    ],
    carbs: 8, proteins: 42, fat: 22, preparationTime: 720, cookTime: 1200,
    image: 'recipe-pork-tofu-clay-pot', createdAt: '2025-11-19T06:00:00.000Z',
  },
  {
    slug: 'sweet-potato-chickpea-tray',
    title: { en: 'One Tray, No Worries', zh: '一個烤盤就搞定' },
    summary: { en: 'The oven works, you stretch.', zh: '烤箱上工，妳去伸展。' },
    content: {
      en: '<ol><li>Cut the sweet potatoes and onion into wedges and mix them with chickpeas, oil and salt on a tray.</li><li>Roast at 200 °C for 35 minutes and shake the tray once.</li><li>Stir lemon into the yogurt and put it on top in spoonfuls.</li></ol>',
      zh: '<ol><li>地瓜和洋蔥切塊，和鷹嘴豆、橄欖油、鹽一起鋪在烤盤上。</li><li>200 °C 烤 35 分鐘，中途搖一搖烤盤。</li><li>優格加檸檬汁拌勻，一匙一匙放上去。</li></ol>',
    },
    trainer: 'lian', tags: ['vegetarian', 'make-ahead'], servings: 1,
    ingredients: [
      { ingredient: 'sweet-potato', weight: 230 }, { ingredient: 'chickpeas', weight: 100 }, { ingredient: 'onion', quantity: 0.5 },
      { ingredient: 'yogurt', weight: 50 }, { ingredient: 'lemon', quantity: 0.5 }, { ingredient: 'olive-oil', volume: 7 },
    ],
    carbs: 72, proteins: 16, fat: 11, preparationTime: 600, cookTime: 2100,
    image: 'recipe-sweet-potato-chickpea-tray', createdAt: '2025-10-01T06:00:00.000Z',
  },
  {
    slug: 'cucumber-miso-sticks',
    title: { en: 'Cucumber and Miso', zh: '味噌黃瓜條' },
    summary: { en: 'The loudest snack in the office.', zh: '辦公室裡最大聲的點心。' },
    content: {
      en: '<ol><li>Cut the cucumbers into sticks.</li><li>Stir miso, yogurt and a little honey into a dip.</li></ol>',
      zh: '<ol><li>小黃瓜切條。</li><li>味噌、優格和一點蜂蜜拌成沾醬。</li></ol>',
    },
    trainer: 'lian', tags: ['vegetarian', 'no-cooking', 'low-carb'], servings: 1,
    ingredients: [
      { ingredient: 'cucumber', quantity: 2 }, { ingredient: 'miso', weight: 12 }, { ingredient: 'yogurt', weight: 40 }, { ingredient: 'honey', weight: 3 },
    ],
    carbs: 16, proteins: 7, fat: 3, preparationTime: 240, cookTime: 0,
    image: 'recipe-cucumber-miso-sticks', createdAt: '2025-06-18T06:00:00.000Z',
  },
  {
    slug: 'banana-ice',
    title: { en: 'Banana Ice', zh: '香蕉冰淇淋' },
    summary: { en: 'One ingredient is pretending to be five.', zh: '一種材料，假裝自己是五種。' },
    content: {
      en: '<ol><li>Slice the bananas and freeze them for three hours.</li><li>Blend them with the milk until they turn creamy, and scrape down the sides.</li><li>Eat at once, or freeze again for something to scoop.</li></ol>',
      zh: '<ol><li>香蕉切片，冷凍三小時。</li><li>加鮮奶打到滑順，中途刮一刮杯壁。</li><li>馬上吃，或再冷凍一下，就能挖成球。</li></ol>',
    },
    trainer: 'ines', tags: ['vegetarian', 'sweet', 'make-ahead'], servings: 1,
    ingredients: [
      { ingredient: 'banana', quantity: 1.5 }, { ingredient: 'milk', volume: 30 }, { ingredient: 'almonds', weight: 8 },
    ],
    carbs: 37, proteins: 5, fat: 6, preparationTime: 420, cookTime: 0,
    image: 'recipe-banana-ice', createdAt: '2025-08-01T06:00:00.000Z',
  },
  {
    slug: 'stuffed-dates',
    title: { en: 'Dates With a Secret', zh: '有祕密的椰棗' },
    summary: { en: 'Two bites before a run.', zh: '跑步前吃兩口。' },
    content: {
      en: '<ol><li>Open the dates along one side and take out the stones.</li><li>Put an almond in each and close it again.</li><li>Roll them in black sesame.</li></ol>',
      zh: '<ol><li>椰棗從一側劃開，去籽。</li><li>每顆塞一粒杏仁，再合起來。</li><li>外面滾一層黑芝麻。</li></ol>',
    },
    trainer: 'zoe', tags: ['vegetarian', 'no-cooking', 'sweet', 'make-ahead'], servings: 1,
    ingredients: [
      { ingredient: 'dates', weight: 40 }, { ingredient: 'almonds', weight: 10 }, { ingredient: 'black-sesame', weight: 4 },
    ],
    carbs: 29, proteins: 4, fat: 7, preparationTime: 600, cookTime: 0,
    image: 'recipe-stuffed-dates', createdAt: '2025-09-24T06:00:00.000Z',
  },
  {
    slug: 'sesame-dressing',
    title: { en: 'Sesame Dressing by Feeling', zh: '憑感覺的芝麻醬汁' },
    summary: { en: 'For salads, noodles and whatever is left in the fridge.', zh: '拌沙拉、拌麵、拌冰箱裡剩下的任何東西。' },
    content: {
      en: '<ol><li>Grind the sesame.</li><li>Stir in soy sauce, sesame oil, honey and lemon until it coats a spoon.</li><li>Taste. Add what is missing.</li></ol><aside><p>Make more than you need: it keeps for a week in a closed jar.</p></aside>',
      zh: '<ol><li>芝麻磨碎。</li><li>加入醬油、麻油、蜂蜜和檸檬汁，攪到能裹住湯匙。</li><li>嚐一口，缺什麼就加什麼。</li></ol><aside><p>多做一點，裝進密封罐可以放一週。</p></aside>',
    },
    trainer: 'noor', tags: ['vegetarian', 'fifteen-minutes', 'make-ahead'], servings: 0,
    ingredients: [
      { ingredient: 'black-sesame', weight: 10 }, { ingredient: 'soy-sauce', volume: 8 }, { ingredient: 'sesame-oil', volume: 3 }, { ingredient: 'honey', weight: 3 }, { ingredient: 'lemon', volume: 5 },
    ],
    carbs: 4, proteins: 3, fat: 8, preparationTime: 360, cookTime: 0,
    image: 'recipe-sesame-dressing', createdAt: '2025-05-21T06:00:00.000Z',
  },
  {
    slug: 'honey-lemon-edamame',
    title: { en: 'Warm Edamame With Lemon', zh: '檸檬溫毛豆' },
    summary: { en: 'For the film after dinner.', zh: '配飯後那部電影剛剛好。' },
    content: {
      en: '<ol><li>Steam the edamame for six minutes.</li><li>Toss them with lemon juice, a few drops of honey and salt.</li></ol>',
      zh: '<ol><li>毛豆蒸六分鐘。</li><li>加檸檬汁、幾滴蜂蜜和鹽拌勻。</li></ol>',
    },
    trainer: 'yuna', tags: ['vegetarian', 'fifteen-minutes', 'high-protein'], servings: 1,
    ingredients: [
      { ingredient: 'edamame', weight: 175 }, { ingredient: 'lemon', quantity: 0.5 }, { ingredient: 'honey', weight: 2 },
    ],
    carbs: 10, proteins: 10, fat: 5, preparationTime: 180, cookTime: 420,
    image: 'recipe-honey-lemon-edamame', createdAt: '2025-11-26T06:00:00.000Z',
  },
  {
    slug: 'tuna-avocado-cups',
    title: { en: 'Tuna in Cucumber Boats', zh: '黃瓜鮪魚小船' },
    summary: { en: 'Sails straight to the guests.', zh: '一路開到客人面前。' },
    content: {
      en: '<ol><li>Halve the cucumbers lengthwise and scrape out the seeds.</li><li>Mash the tuna with avocado and lemon.</li><li>Fill the boats and cut them into pieces.</li></ol>',
      zh: '<ol><li>小黃瓜縱切對半，刮掉籽。</li><li>鮪魚和酪梨、檸檬汁壓成泥。</li><li>填進小船，切成小段。</li></ol>',
    },
    trainer: 'ines', tags: ['fish', 'no-cooking', 'high-protein', 'low-carb'], servings: 1,
    ingredients: [
      { ingredient: 'tuna', weight: 65 }, { ingredient: 'cucumber', quantity: 1 }, { ingredient: 'avocado', quantity: 0.5 }, { ingredient: 'lemon', quantity: 0.5 },
    ],
    carbs: 8, proteins: 20, fat: 12, preparationTime: 720, cookTime: 0,
    image: 'recipe-tuna-avocado-cups', createdAt: '2025-06-30T06:00:00.000Z',
  },
  {
    slug: 'toasted-oat-crunch',
    title: { en: 'Pan Crunch', zh: '平底鍋燕麥脆片' },
    summary: { en: 'Granola without an oven.', zh: '不用烤箱的穀麥。' },
    content: {
      en: '<ol><li>Toast the oats and almonds in a dry pan for five minutes.</li><li>Stir in honey and oil and let it turn golden.</li><li>Spread it out to cool: now it gets crunchy.</li></ol>',
      zh: '<ol><li>燕麥片和杏仁用乾鍋炒五分鐘。</li><li>加入蜂蜜和油，炒到金黃。</li><li>攤開放涼，這時才會變脆。</li></ol>',
    },
    trainer: 'lian', tags: ['vegetarian', 'make-ahead', 'sweet', 'fifteen-minutes'], servings: 1,
    ingredients: [
      { ingredient: 'oats', weight: 50 }, { ingredient: 'almonds', weight: 15 }, { ingredient: 'honey', weight: 10 }, { ingredient: 'olive-oil', volume: 4 },
    ],
    carbs: 40, proteins: 10, fat: 15, preparationTime: 240, cookTime: 600,
    image: 'recipe-toasted-oat-crunch', createdAt: '2025-09-10T06:00:00.000Z',
  },
];
