// Two families from the seaside, one of them from below it, have made peace and want a photo of it.

import { moving, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const SCALE = 0.6;
const BACK = -110;
const FRONT = -485;
const stands = (x: number, y: number) => ({ at: [x, y], scale: SCALE }) as const;
const spot = (x: number, y: number, size: readonly [number, number] = [110, 90]) => touched(size, { at: [x, y] });

const horn = { icon: 'draw:antler', at: 'head', size: 84, grip: [0.35, 0.95] } as const;
const hero = person('boy', {
  hair: 'buns',
  hairColor: 'black',
  wears: 'playsuit',
  color: 'red',
  slots: {
    face: { face: 'joy', hidden: true },
    hero_huaixiao: { face: 'evil' },
    hero_longjiao: { icon: 'draw:antler', at: 'handRight', size: 110 },
    hero_shou: { icon: 'victory-hand', at: 'face', size: 110, dx: -105, dy: 0, hidden: true },
  },
  acts: { at_5: { motion: 'holdUpLeft' } },
});
const prince = person('scholar', {
  hairColor: 'blue',
  slots: {
    face: { face: 'happy', hidden: true },
    prince_kanhero: { face: 'angry', gaze: 'down' },
    clothes: { wear: 'scholar', color: 'sky', sleeve: 'short' },
    prince_xiuzi: { wear: 'scholar', color: 'sky', hidden: true },
    horn: { ...horn, dx: -28, flip: true },
    prince_longjiao: { ...horn, dx: 28, hidden: true },
  },
});
const father = person('official', {
  slots: {
    face: { face: 'happy', hidden: true },
    father_shengqi: { face: 'angry' },
    beard: { look: 'beard', color: 'black' },
  },
  idle: 'father_tui1',
  acts: { father_tui1: { pose: 'crouch' }, father_tui2: 'idle' },
});
const mother = person('consort', {
  color: 'purple',
  slots: {
    face: { face: 'neutral', hidden: true },
    mother_yanzhu1: { face: 'hungry', gaze: 'left' },
    mother_yanzhu2: { face: 'happy', hidden: true },
    mother_yao: { wear: 'apron', color: 'yellow' },
  },
});
const shrimp = person('man', {
  skin: 'red',
  hair: 'none',
  wears: 'shorts',
  color: 'orange',
  slots: {
    helmet: { icon: 'shrimp', at: 'head', size: 130 },
    attendant1_liuhai: { look: 'longFringe', color: 'red' },
    attendant1_tuimao: { look: 'legHair' },
  },
  acts: { animation: { motion: 'still', pose: 'hide' }, attendant1_shou: { motion: 'idle', pose: 'stand' } },
});
const crab = person('man', {
  skin: 'red',
  hair: 'none',
  build: 'fat',
  wears: 'shorts',
  color: 'wine',
  mood: 'smug',
  slots: {
    attendant2_lujiao: { look: 'antlersHat', color: 'brown' },
    helmet: { icon: 'crab', at: 'head', size: 74 },
  },
});

export default partInfoScene({
  id: 30980,
  name: '龙太子别抢镜',
  title: '拍好全家福',
  view: { at: [0, 130], width: 750 },
  closes: '3',
  levelType: '找茬',
  photo: '合影留念，请勿下锅',
  bubbles: {
    talk1: { at: [0, -210], who: 'heroSk' },
    talk2: { at: [20, 225], who: 'princeSk' },
    talk3: { at: [230, -130], who: 'fatherSk', tail: 'right' },
    talk4: { at: [230, 225], who: 'motherSk', tail: 'right' },
    talk5: { at: [-230, -120], who: 'attendant1Sk' },
    talk6: { at: [-230, 225], who: 'attendant2Sk' },
  },
  lines: {},
  vain: {
    tweezersBox: ['talk5', '给我给我，腿上痒'],
    hornBox: ['talk2', '那根角，我看着眼熟'],
    before_2: { attendant1Sk: ['talk5', '拍照的时候，手往哪放呀'] },
    before_5: { heroSk: ['talk1', '左边那只手还空着，比个啥好'] },
    before_13: { princeSk: ['talk2', '袖子还卷着，像要打架'] },
    before_10: { motherSk: ['talk4', '等下，那虾看着真新鲜'] },
    attendant2Sk: ['talk6', '我头上的角，像不像龙'],
    after_4: { attendant2Sk: ['talk6', '角还给鹿了，头上好轻'] },
  },
  steps: [
    { id: 1, tips: '上滑虾兵的刘海', says: ['talk5', '我说天怎么黑了，是刘海'] },
    { id: 2, tips: '点击虾兵的手', says: ['talk5', '手藏起来，是怕有人剥壳'] },
    { id: 3, tips: '拖动镊子到虾兵的腿', says: ['talk5', '轻点，那是腿毛，不是虾线'] },
    { id: 4, tips: '双击蟹将头上的鹿角', says: ['talk6', '跟鹿借的，我也想当一回龙'] },
    { id: 5, tips: '双击男孩空着的手', says: ['talk1', '比个耶，今天我没打人'] },
    { id: 6, tips: '点击男孩的坏笑', says: ['talk1', '不是让笑吗，坏笑也是笑'] },
    { id: 7, tips: '拖动男孩手里的龙角给龙太子', says: ['talk2', '难怪头顶漏风'] },
    { id: 8, tips: '点击爸爸生气的脸', says: ['talk3', '先笑一个，回家再打'] },
    { id: 9, tips: '上滑爸爸的腿', says: ['talk3', '我蹲着，是给儿子留面子'] },
    { id: 10, tips: '右滑妈妈的眼睛', says: ['talk4', '没看别的，就看这虾挺新鲜'] },
    { id: 11, tips: '点击妈妈的围裙', says: ['talk4', '忘摘了，锅里还炖着鱼'] },
    { id: 12, tips: '点击龙太子瞪人的眼睛', says: ['talk2', '谁瞪他了，我瞪的是那根角'] },
    { id: 13, tips: '下滑龙太子的袖子', says: ['talk2', '袖子放下了，今天不打架'] },
  ],
  game: {
    shore: picture(backdrop('seaside')),
    beach: picture(backdrop('seaside'), { at: [0, 200] }),
    motherSk: figure(mother, stands(230, BACK)),
    princeSk: figure(prince, stands(0, BACK)),
    attendant2Sk: figure(crab, stands(-230, BACK)),
    fatherSk: figure(father, stands(230, FRONT)),
    heroSk: figure(hero, stands(0, FRONT)),
    attendant1Sk: figure(shrimp, stands(-230, FRONT)),
    hornNode: area([120, 130], { at: [0, 200] }),
    tweezersNode: area([150, 170], { at: [-230, -405] }),
    tweezersSk: figure(moving({ tweezers: 'tweezers' }), { at: [-230, -190], scale: 0.9, hidden: true }),
  },
  boxes: {
    area1Box: spot(-230, -205),
    area2Box: spot(-180, -325),
    area4Box: spot(-230, 235),
    area5Box: spot(-70, -375),
    area6Box: spot(0, -270),
    area8Box: spot(230, -225),
    area9Box: spot(230, -425, [150, 130]),
    area10Box: spot(230, 150),
    area11Box: spot(230, 10),
    area12Box: spot(0, 145),
    area13Box: spot(0, 20, [230, 110]),
    hornBox: carried(undefined, { at: [75, -365], size: [90, 110] }),
    tweezersBox: carried('tweezers', { stands: [0, -640], size: 90 }),
  },
});
