// A dragon is covered with barnacles, and has himself scraped. They paid rent.

import { animal, person } from '../../../art/index.ts';
import { area, backdrop, figure, onTwoShelves, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;
const barnacle = (at: 'chest' | 'head' | 'handLeft', size: number, dx = 0, dy = 0) =>
  ({ icon: 'spiral-shell', at, size, dx, dy }) as const;
const dragon = animal('dragon', {
  mood: 'sad',
  slots: {
    before_1: barnacle('chest', 135),
    before_2: barnacle('head', 105, 62, 45),
    before_4: barnacle('head', 90, -78, 95),
    before_6: barnacle('handLeft', 80),
    after_7: { look: 'bandage', hidden },
  },
  acts: {
    animation: { motion: 'dance', mood: 'sad' },
    while: { motion: 'shake', mood: 'shocked' },
    at_5: { motion: 'eat', mood: 'joy' },
    at_8: { motion: 'idle', mood: 'happy' },
    at_win: { motion: 'float', mood: 'joy' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});
const keeper = person('girl', {
  wears: 'overalls',
  color: 'blue',
  mood: 'happy',
  slots: { hat: { look: 'strawHat' } },
  acts: { animation: { motion: 'idle', mood: 'happy' }, at_win: { motion: 'thumbsUp', mood: 'joy' } },
});

export default propBoxScene({
  id: 31048,
  name: '给龙刮藤壶',
  title: '把龙身上的藤壶清干净',
  loses: { at: 3, back: 'mistake' },
  levelType: '动脑',
  counts: true,
  view: { at: [0, -60], width: 740 },
  bubbles: {
    talk1: { at: [-60, 255], voice: 'monster' },
    talk2: { at: [255, 130], tail: 'right', voice: 'girl' },
    talk3: { at: [250, -40], tail: 'right', voice: 'baby' },
  },
  lines: {
    start: ['talk1', '飞不动了，身上长了一层壳'],
    start2: ['talk2', '是藤壶，你多久没洗澡了'],
    not_2: ['talk2', '大的还在呢，先敲掉再磨'],
    not_3: ['talk2', '还没磨平，拍了扎手'],
    not_4: ['talk2', '他还绷着呢，先拍拍他'],
    not_5: ['talk2', '耳朵上那颗还拧着呢，先卸下来'],
    not_6: ['talk1', '别夹，疼，先给口肉吃'],
    not_7: ['talk2', '刺还在里面，包上就拿不出来了'],
    not_8: ['talk2', '伤口还露着，先别下水'],
    not_9: ['talk2', '先让他下水泡一泡'],
    rub_1: ['talk1', '往左点'],
    rub_2: ['talk1', '再往左点'],
    rub_3: ['talk1', '过了，回来点'],
    rub_4: ['talk1', '对对对，就这儿，痒三百年了'],
    lose: ['talk1', '疼死我了，不刮了，我长着'],
    win: ['talk1', '轻了八百斤，我又能飞了'],
    win2: ['talk3', '大哥，押金退一下，我们搬走了'],
    win3: ['talk1', '坏了，这些都是我的租客'],
  },
  vain: { keeperSk: ['talk2', '我手里有活，你来弄'], else: ['talk1', '这个放我身上干啥'] },
  steps: [
    { id: 1, tips: '拖动锤子到龙身上', says: ['talk1', '咚咚咚，里面有人说请进'] },
    { id: 2, tips: '拖动砂纸到龙身上', says: ['talk1', '沙沙的，鳞片都反光了'] },
    { id: 3, tips: '点击龙，拍拍他', says: ['talk1', '嗝，吐出来一艘小船'] },
    { id: 4, tips: '拖动螺丝刀到龙身上', says: ['talk2', '这颗还拧着螺丝，装修过的'] },
    { id: 5, tips: '拖动肉到龙身上', says: ['talk1', '有吃的早说，随便夹'] },
    { id: 6, tips: '拖动夹子到龙身上', says: ['talk2', '夹出来一块门牌，三零二'] },
    { id: 7, tips: '拖动创可贴到龙身上', says: ['talk1', '这么大的龙，这么小的贴'] },
    { id: 8, tips: '下滑龙，让他下水', says: ['talk1', '舒服，水位涨了两米'] },
    { id: 9, tips: '点击龙五次，给他挠痒', says: ['talk1', '哎哟，就是这儿，升天了'] },
  ],
  game: {
    sea: picture(backdrop('seaside')),
    dragonSk: figure(dragon, { at: [-70, -330], scale: 1.2 }),

    water: picture('bubbles', { at: [-70, -300], size: 330, hidden }),
    body: touched([360, 480], { at: [-70, -90] }),
    area_role: area([420, 540], { at: [-70, -80] }),
    keeperSk: figure(keeper, { at: [255, -325], scale: 0.85 }),
    after_win2: picture('icon:spiral-shell', { at: [215, -180], size: 150, hidden }),
    list: onTwoShelves({
      propBox_6: ['tweezers', '夹子'],
      propBox_2: ['sandpaper', '砂纸'],
      propBox_7: ['icon:adhesive-bandage', '创可贴'],
      propBox_4: ['icon:screwdriver', '螺丝刀'],
      propBox_5: ['icon:meat-on-bone', '肉'],
      propBox_1: ['icon:hammer', '锤子'],
    }),
  },
});
