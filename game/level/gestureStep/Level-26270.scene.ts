// Her hair used to be the way up to her hut, and yesterday she had it cut. Today a parcel comes, and the courier climbs whatever she can braid.

import { line, shape } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, picture } from '../../../workshop/kit/index.ts';
import { chapter } from '../eventScene/chapters.scene.ts';
import { carried, eventScene, touched } from '../eventScene/eventScene.scene.ts';

const hidden = true;
const floats = [component('NodeAnimation', { motion: 'float', size: 8 })];

/** Its upper edge is where she sits. */
const cliff = drawing(
  () =>
    shape('0,20 300,10 322,40 300,190 316,330 282,470 300,600 262,690 0,690', '#c2a184') +
    shape('0,0 290,-6 330,16 318,44 270,36 210,52 130,38 60,54 0,40', '#9ccf7e') +
    line('40,170 120,190', '#a58468', 8) +
    line('150,330 230,315', '#a58468', 8) +
    line('30,500 110,515', '#a58468', 8),
  () => ({ x: 0, y: -10, width: 330, height: 700 }),
);
const parcel = { icon: 'draw:carton', at: 'handRight', size: 130 } as const;

const girl = person('princess', {
  hair: 'bob',
  hairColor: 'blonde',
  pose: 'sit',
  mood: 'worried',
  slots: { jiafa: { hair: 'long', color: 'blonde', hidden } },
  acts: {
    at_9: { motion: 'shake', mood: 'dizzy' },
    at_11: { motion: 'scared', mood: 'shocked' },
    at_12: { motion: 'scared', mood: 'shocked' },
    at_win2: { motion: 'happy', mood: 'joy', shows: ['jiafa'], hides: ['hair'] },
  },
});
const courier = person('worker', {
  mood: 'bored',
  slots: { parcel },
  acts: {
    at_10: { motion: 'climb', mood: 'happy' },
    at_win: { motion: 'give', mood: 'happy' },
    at_win3: { motion: 'scared', mood: 'shocked', hides: ['parcel'] },
  },
});
const wildMan = person('man', {
  hair: 'messy',
  wears: 'rags',
  mood: 'happy',
  slots: { beard: { look: 'beard', color: 'black' }, zheng: { wear: 'suit', hidden } },
  acts: { at_3: { motion: 'thumbsUp', mood: 'smug' } },
});

export default eventScene({
  id: 26270,
  name: '这悬崖怎么下',
  title: '接长头发，让快递上来',
  levelType: '动脑',
  view: { at: [-20, 90], width: 700 },
  bubbles: {
    nv_talk: { at: [-130, 262], voice: 'girl' },
    kuai_talk: { at: [-190, -330], voice: 'man' },
    nan_talk: { at: [95, -60], voice: 'man' },
    niao_talk: { at: [190, 240], tail: 'right', voice: 'boy' },
    wu_talk: { at: [-290, 262], voice: 'oldWoman', mood: 'angry' },
    up_talk: { at: [-90, 262], voice: 'man' },
    end_talk: { at: [-265, 262], voice: 'girl', mood: 'happy' },
  },
  lines: {
    start: ['kuai_talk', '长发公主，快递，头发放一下'],
    start2: ['nv_talk', '昨天剪短了，你等我接一接'],
    not_10: ['kuai_talk', '差得远呢，站桌子也够不着'],
    win: ['up_talk', '你的二十米假发，签收一下'],
    win2: ['end_talk', '太好了，那这条我解开了'],
    win3: ['up_talk', '等下，这悬崖怎么下'],
  },
  vain: {
    LSlide9: ['nv_talk', '石头后面有条尾巴，往左推'],
    click7: ['nv_talk', '箱子里有绳子，点一下'],
    kuaidi: ['kuai_talk', '给她接头发，再给我垫张桌子'],
    nan: ['nan_talk', '别看我，我在上班'],
  },
  steps: chapter(1, [
    { id: 1, tips: '拖动窗帘给女孩', says: ['nv_talk', '窗帘当头发，自带大波浪'] },
    { id: 2, tips: '拖动地毯给女孩', says: ['nv_talk', '这段有点起球'] },
    { id: 3, tips: '拖动野人的衣服给女孩', says: ['nan_talk', '拿去吧，我扮野人的，下班了'] },
    { id: 4, tips: '拖动海鸥的毛给女孩', says: ['niao_talk', '换季掉的，我也愁掉毛'] },
    { id: 5, tips: '拖动遮阳伞给女孩', says: ['nv_talk', '这段头发还防晒'] },
    { id: 6, tips: '拖动树枝给女孩', says: ['nv_talk', '发尾分叉了，得护理'] },
    { id: 7, tips: '点击打开箱子，拖动绳子给女孩', says: ['nv_talk', '总算有一段像辫子了'] },
    { id: 8, tips: '拖动垃圾袋给女孩子', says: ['nv_talk', '昨天剪的头发，就在这袋里'] },
    {
      id: 9,
      tips: '左滑右边的悬崖靠近沙滩的位置（有一点点鳗鱼尾巴），出现鳗鱼，拖动鳗鱼给女孩',
      says: ['nv_talk', '滋滋滋，顺便烫了个头'],
    },
    { id: 10, needs: [1, 2, 3, 4, 5, 6, 7, 8, 9], tips: '右滑桌子', says: ['kuai_talk', '够着了，公主你拽稳'] },
    {
      id: 11,
      trap: true,
      errorTips: '您的操作已失误，正确操作为：不能拖动尖叫鸡给女孩',
      says: [
        ['nv_talk', '它叫得比我还响'],
        ['wu_talk', '谁在门口编辫子，全剪了'],
      ],
    },
    {
      id: 12,
      trap: true,
      errorTips: '您的操作已失误，正确操作为：不能拖动法棍面包给女孩',
      says: ['niao_talk', '开饭啦，头发也挺香'],
    },
  ]),
  game: {
    beach: picture(backdrop('seaside')),
    hut: picture('icon:hut', { at: [-300, 180], size: 170 }),
    after_11: figure(person('witch', { mood: 'angry' }), { at: [-300, 65], scale: 0.42, hidden }),
    ya: picture(cliff, { at: [-240, -255] }),
    stall: picture('stall', { stands: [270, -235], size: 220 }),
    move1: carried('curtains', { at: [262, -150], size: 130 }),
    gull: picture('icon:dove', { at: [190, 180], size: 120, has: floats }),
    move4: carried('icon:feather', { at: [95, 90], size: 90, has: floats }),
    nan: figure(wildMan, { at: [70, -400], scale: 0.6 }),
    move3: carried(undefined, { at: [70, -260], size: [120, 160], inHand: outfit('rags') }),
    move5: carried('icon:umbrella-on-ground', { at: [290, -340], size: 140 }),
    move9: carried(drawProp('snakeTail', { color: 'navy' }), { at: [305, -480], size: 130, hidden }),
    tail: picture(drawProp('snakeTail', { color: 'navy' }), { at: [250, -470], size: 90 }),
    LSlide9: touched('boulder', { stands: [310, -540], size: 140 }),
    move2: carried('carpet', { at: [45, -470], size: 140, reach: [150, 90] }),
    move12: carried('icon:baguette-bread', { at: [170, -480], size: 100 }),
    move6: carried('stick', { at: [60, -600], size: 100 }),
    move7: carried('rope', { at: [185, -610], size: 110, hidden }),
    click7: touched('chest', { at: [185, -605], size: 130 }),
    move8: carried('rubbishBag', { at: [315, -605], size: 110 }),
    move11: carried('chicken', { at: [170, -330], size: 70 }),
    RSlide10: touched('table', { stands: [-300, -650], size: 130 }),
    kuaidi: figure(courier, { at: [-190, -650], scale: 0.6 }),
    nv: figure(girl, { at: [-150, 0], scale: 0.55 }),
    nvBox: area([240, 260], { at: [-150, 135] }),
  },
});
