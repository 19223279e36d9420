// Her boyfriend is on the stairs, and her father stands at the door with boxing gloves on. Doing her hair is the easy part.

import { dot } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, onShelf, picture, story } from '../../../workshop/kit/index.ts';

const hidden = true;

/** Seen on her knee as soon as her legs are bare. */
const scrape = drawing(() => dot(-15, 4, 10, '#e5484d') + dot(4, -7, 13, '#e5484d') + dot(17, 9, 8, '#e5484d'));

const girl = person('woman', {
  hair: 'tangled',
  hairColor: 'brown',
  wears: 'pyjamas',
  color: 'purple',
  mood: 'worried',
  slots: {
    shun: { hair: 'long', color: 'brown', hidden },
    dijie: { look: 'longFringe', color: 'brown', hidden },
    qunzi: { wear: 'sundress', color: 'pink', hidden },
    pijian: { look: 'shawl', color: 'sky', hidden },
    mei: { look: 'crookedBrows', hidden },
    kuzi: { wear: 'trousers', color: '#00a6ed', ease: 7, flare: 6, hidden },
    diaole: { look: 'fallenTrousers', color: '#00a6ed', hidden },
    after_3: { icon: scrape, at: 'feet', size: 30, dx: -22, dy: -70, hidden },
    chuangketie: { icon: 'adhesive-bandage', at: 'feet', size: 60, dx: -15, dy: -57, hidden },
  },
  acts: {
    animation: { motion: 'scared', mood: 'worried' },
    at_1: { motion: 'happy', mood: 'happy' },
    at_3: { motion: 'dance', mood: 'joy' },
    at_7: { motion: 'wave', mood: 'love' },
    at_11: { motion: 'scared', mood: 'shocked' },
    at_12: { motion: 'cry', mood: 'cry' },
    at_13: { motion: 'scared', mood: 'shy' },
    at_win: { motion: 'idle', mood: 'shocked' },
  },
});
const father = person('father', {
  mood: 'angry',
  slots: {
    quantao: { icon: 'draw:boxingGlove', color: 'red', at: 'handRight', size: 110, z: 99 },
    quantao2: { icon: 'draw:boxingGlove', color: 'red', at: 'handLeft', size: 110, flip: true, z: 99 },
    cha: { icon: 'teapot', at: 'handRight', size: 110, hidden },
    shui: { icon: 'draw:medicineBottle', at: 'handRight', size: 100, hidden },
  },
  acts: {
    animation: { motion: 'crossArms', mood: 'angry' },
    at_6: { motion: 'drink', mood: 'happy', shows: ['cha'], hides: ['quantao', 'quantao2'] },
    at_win2: { motion: 'laugh', mood: 'joy', shows: ['shui'], hides: ['quantao', 'quantao2'] },
  },
});
const mother = person('mother', { mood: 'happy', acts: { animation: { motion: 'carry', mood: 'happy' } } });
const boyfriend = person('man', {
  hair: 'long',
  hairColor: 'black',
  wears: 'suit',
  color: 'sky',
  mood: 'shy',
  slots: {
    hua: { icon: 'bouquet', at: 'handRight', size: 120 },
  },
  acts: {
    animation: { motion: 'idle', mood: 'shy' },
    at_win: { motion: 'idle', mood: 'happy' },
  },
});

const LOST = '不能拖动生发水、脱毛蜡纸、宽松长裤给女生';

const WARDROBE = { stands: [65, -215], size: 210 } as const;

export default story({
  id: 25470,
  name: '见男友前十分钟',
  title: '帮助女生变美见男友',
  levelType: '变美',
  view: { at: [0, -120], width: 740 },
  sounds: { e1: { sound: 'door' }, e2: { sound: 'sparkle' } },
  bubbles: {
    talkNv: { at: [-130, 50], who: 'nv' },
    talkBa: { at: [220, 10], who: 'baba', tail: 'right', mood: 'angry' },
    talkMa: { at: [-270, 60], who: 'nv' },
    talkNan: { at: [300, 60], who: 'nan', tail: 'right' },
  },
  lines: {
    wish_1: ['talkNv', '头发打结，手指都拔不出来'],
    wish_2: ['talkNv', '手干巴巴的，一牵准刮着他'],
    wish_3: ['talkNv', '别再让我穿松松垮垮的了'],
    wish_4: ['talkNv', '门一开准有风，肩膀先知道'],
    wish_6: ['talkBa', '嗓子都冒烟了，你妈在屋里泡啥呢'],
    wish_5: ['talkNv', '昨天摔那一跤，还疼着呢'],
    wish_7: ['talkNv', '咚咚咚，他在门外站半天了'],
    start: ['talkNv', '他十分钟就到，爸你别站门口'],
    start2: ['talkBa', '我就跟他握个手，戴着拳套握'],
    start3: ['talkNv', '盘子里混着我爸的，别给我用'],
    busy: ['talkBa', '先搁着，我手里没空'],
    no_6: ['talkNv', '别开，得让我爸手里换样东西'],
    not_7: ['talkNv', '等一下，我还没打扮好呢'],
    lose: ['talkNan', '打扰了，我好像敲错门了'],
    win: ['talkNan', '叔，您订的生发水，我又带来了'],
    win2: ['talkBa', '闺女你先出去，我俩聊聊'],
  },
  vain: {
    area8: { move7: 'busy', move8: 'busy', move9: 'busy' },
    move1: ['talkNv', '先梳我的头，见男友的是我'],
    move2: ['talkNv', '我的手才糙，擦我手上'],
    move4: ['talkNv', '披我肩上，别人又不吹风'],
    move5: ['talkNv', '膝盖磕破了，别的都好着呢'],
    move7: ['talkNv', '我爸的生发水，卖他的人头发老长'],
    move8: ['talkNv', '脱毛的，我眉毛本来就少'],
    move9: ['talkNv', '我爸的裤子，我穿准掉'],
    baba: ['talkBa', '别想收买我，我嗓子都喊干了'],
    after_6: { baba: ['talkBa', '有茶就行，别的不要'] },
    before_5: { areaLeg: ['talkNv', '腿上磕破了一点，找个东西贴'] },
    else: ['talkNv', '不是这儿，你再看看'],
  },
  steps: [
    { id: 1, tips: '拖动梳子给女生的头发', says: ['talkNv', '掉出来一支笔，找了半年'] },
    { id: 2, tips: '拖动护手霜给女生的手', says: ['talkNv', '手真滑，手机都拿不住了'] },
    { id: 3, tips: '点击打开衣柜，|拖动裙子给女生', says: ['talkNv', '去年买的，今年终于敢穿'] },
    { id: 4, tips: '拖动披肩给女生的肩膀', says: ['talkNv', '这是客厅的窗帘吧'] },
    { id: 5, tips: '拖动创可贴给女生的腿', says: ['talkNv', '贴好了，比我腿还宽'] },
    { id: 6, tips: '点击房门，|拖动茶壶给爸爸', says: ['talkBa', '我就喝一口，拳套先放这儿'] },
    { id: 7, tips: '点击大门', says: ['talkNv', '来了来了，我也刚起床'] },
    { id: 11, trap: true, errorTips: LOST, says: ['talkNv', '我看不见了，谁把灯关了'] },
    { id: 12, trap: true, errorTips: LOST, says: ['talkNv', '眉毛一高一低，像在怀疑人生'] },
    { id: 13, trap: true, errorTips: LOST, says: ['talkNv', '掉了，今天不见人了'] },
  ],
  game: {
    hall: picture(backdrop('room'), { tint: '#ffe6ea' }),
    clock: picture('wallClock', { at: [-110, 230], size: 130 }),
    scene: group({
      inside: picture(drawProp('door', { open: 1 }), { stands: [-290, -215], size: 150, hidden }),
      mama: figure(mother, { at: [-290, -225], scale: 0.68, hidden }),
      door1: group({ click6: picture('door', { stands: [-290, -215], size: 150 }) }),
      wardrobe: picture(drawProp('wardrobe', { open: 1 }), { ...WARDROBE, hidden }),
      click3: picture('wardrobe', WARDROBE),
      outside: picture(drawProp('door', { open: 1 }), { stands: [290, -215], size: 170, hidden }),
      nan: figure(boyfriend, { at: [300, -235], scale: 0.72, hidden }),
      door2: group({ click7: picture('door', { stands: [290, -215], size: 170 }) }),
      baba: figure(father, { at: [225, -445], scale: 0.9 }),
      area8: area([210, 440], { at: [225, -230] }),
      nv: figure(girl, { at: [-140, -445], scale: 0.92 }),
      after_1: picture('icon:pen', { at: [-25, -425], size: 70, hidden }),
      after_6: group(
        {
          one: picture(drawProp('boxingGlove', { color: 'red' }), { at: [150, -425], size: 76 }),
          other: picture(drawProp('boxingGlove', { color: 'red' }), { at: [300, -425], size: 76 }),
        },
        { hidden },
      ),
      areaBody: area([190, 420], { at: [-140, -240] }),
      areaHead: area([180, 170], { at: [-140, -70] }),
      areaShoulder: area([170, 80], { at: [-140, -185] }),
      areaHand: area([360, 340], { at: [-140, -190] }),
      areaLeg: area([150, 130], { at: [-140, -380] }),
      move3: picture(outfit('sundress', { color: 'pink' }), { at: [65, 10], size: 100, hidden }),
      move6: picture('icon:teapot', { at: [-290, -78], size: 100, hidden }),
      list: onShelf({
        move1: ['comb', '梳子'],
        move2: ['tube', '护手霜'],
        move4: [drawProp('cape', { color: 'sky' }), '披肩'],
        move5: ['icon:adhesive-bandage', '创可贴'],
        move7: ['medicineBottle', '生发水'],
        move8: ['icon:page-with-curl', '脱毛蜡纸'],
        move9: ['icon:jeans', '宽松长裤'],
      }),
    }),
  },
});
