// A girl has nothing to wear for a party, and her dog fetches what the neighbours have on the line. They come to the party, too.

import { animal, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;

const girl = person('woman', {
  wears: 'nothing',
  hair: 'none',
  mood: 'sad',
  shoes: 'none',
  slots: {
    before_1: { wear: 'pyjamas', color: 'sky' },
    before_2: { hair: 'messy', color: 'brown' },
    after_1: { wear: 'evening', color: 'red', hidden },
    after_2: { hair: 'wavy', color: 'brown', hidden },
    after_3: { shoes: 'heels', color: 'red', hidden },
    after_4: { look: 'necklace', hidden },
    after_5: { look: 'earrings', hidden },
    after_6: { look: 'lipstick', hidden },
    after_7: { icon: 'handbag', at: 'handLeft', size: 100, hidden },
    after_8: { icon: 'crown', at: 'head', size: 110, hidden },
    after_9: { look: 'sash', color: 'gold', hidden },
    after_10: { icon: 'folding-hand-fan', at: 'handRight', size: 110, hidden },
  },
  acts: {
    while: { motion: 'happy', mood: 'joy' },
    at_win: { motion: 'dance', mood: 'joy' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});
const dog = animal('dog', {
  mood: 'happy',
  acts: { while: { motion: 'jump', mood: 'joy' }, at_win3: { motion: 'sneak', mood: 'shy' } },
});
const neighbour = (who: 'oldWoman' | 'mother') =>
  person(who, { mood: 'angry', acts: { animation: { motion: 'point', mood: 'angry' } } });

export default propBoxScene({
  id: 30283,
  name: '狗子帮我打扮',
  title: '打扮好去参加舞会',
  loses: {},
  levelType: '变美',
  counts: true,
  view: {
    at: [0, -60],
    width: 740,
    of: {
      bedroom: picture(backdrop('room')),
      girl: figure(girl, { at: [-130, -460], scale: 1.06 }),
      dress: picture('icon:dress', { at: [55, -90], size: 170 }),
      dog: figure(dog, { at: [210, -330], scale: 0.9 }),
    },
  },
  bubbles: {
    talk1: { at: [0, 115], voice: 'woman' },
    talk2: { at: [230, -170], tail: 'right', voice: 'monster' },
    talk3: { at: [-240, 90], voice: 'woman' },
  },
  lines: {
    start: ['talk1', '今晚舞会，我就一套睡衣'],
    start2: ['talk2', '汪，等着，我去找'],
    win: ['talk1', '狗子，你眼光真好，哪买的'],
    win2: ['talk3', '姑娘，这裙子我早上刚晾的'],
    win3: ['talk2', '汪，我就借了一下'],
  },
  vain: { area_dog: ['talk2', '汪，我有毛，给她'], else: ['talk1', '这个是我的吗，给我试试'] },
  steps: [
    { id: 1, tips: '双击衣柜，拖动礼服给女孩', says: ['talk1', '还是湿的，湿的显瘦'] },
    { id: 2, tips: '拖动假发给女孩', says: ['talk1', '楼上大爷昨天还戴着呢'] },
    { id: 3, tips: '拖动高跟鞋给女孩', says: ['talk1', '左脚有牙印，是你吧'] },
    { id: 4, tips: '拖动项链给女孩', says: ['talk1', '这牌子上写着，旺财'] },
    { id: 5, tips: '下滑抽屉，拖动耳环给女孩', says: ['talk1', '两只不一样，这叫设计'] },
    { id: 6, tips: '拖动口红给女孩', says: ['talk1', '草莓味的，你舔过是不是'] },
    { id: 7, tips: '拖动包给女孩', says: ['talk1', '里面有半根骨头，给你留着'] },
    { id: 8, tips: '拖动皇冠给女孩', says: ['talk1', '幼儿园的吧，正好是我的码'] },
    { id: 9, tips: '左滑窗帘，拖动绸带给女孩', says: ['talk1', '窗帘绑带系腰上，高级了'] },
    { id: 10, tips: '拖动扇子给女孩', says: ['talk1', '扇一扇，裙子干得快'] },
  ],
  game: {
    bedroom: picture(backdrop('room')),
    window: picture('window', { at: [-80, 250], size: 170 }),
    closed: picture(drawProp('curtains', { color: 'pink' }), { at: [-80, 250], size: [210, 200] }),
    opened: picture(drawProp('curtains', { color: 'pink', open: 1 }), { at: [-80, 250], size: [210, 200], hidden }),
    slideBox_curtain: touched([210, 200], { at: [-80, 250] }),
    propBox_9: carried('icon:ribbon', { at: [-170, 210], size: 84, hidden }),
    wardrobe: picture(drawProp('wardrobe', { open: 1 }), { stands: [-255, -330], size: 240, hidden }),
    doubleBox_wardrobe: touched('wardrobe', { stands: [-255, -330], size: 200 }),
    propBox_1: carried('icon:dress', { at: [-255, -170], size: 130, hidden }),
    mainRole: figure(girl, { at: [-10, -460], scale: 1.06 }),
    area_role: area([240, 460], { at: [-10, -240] }),
    dogSk: figure(dog, { at: [230, -455], scale: 0.8 }),
    area_dog: area([160, 260], { at: [230, -330] }),
    after_win2: figure(neighbour('oldWoman'), { at: [-240, -460], scale: 0.92, hidden }),
    slideBox_drawer: touched('nightstand', { stands: [295, -660], size: 120 }),
    propBox_5: carried('earrings', { stands: [295, -545], size: 80, hidden }),
    propBox_2: carried('wig', { stands: [-320, -650], size: 90 }),
    propBox_3: carried('icon:high-heeled-shoe', { stands: [-220, -650], size: 84 }),
    propBox_4: carried('necklace', { stands: [-130, -650], size: 84 }),
    propBox_6: carried('icon:lipstick', { stands: [-45, -650], size: 70 }),
    propBox_7: carried('icon:handbag', { stands: [40, -650], size: 84 }),
    propBox_8: carried('icon:crown', { stands: [125, -650], size: 84 }),
    propBox_10: carried('icon:folding-hand-fan', { stands: [210, -650], size: 84 }),
  },
});
