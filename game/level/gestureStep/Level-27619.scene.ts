// Her parents have always played the poor, for her own good. Whatever
// is exposed turns to gold. Their daughter, it turns out, plays too.

import { line, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  collage,
  component,
  figure,
  group,
  hearts,
  photoOf,
  picture,
  shadowless,
  window,
} from '../../../workshop/kit/index.ts';
import { eventScene, touched } from '../eventScene/eventScene.scene.ts';
import { wordCards } from './wordCards.scene.ts';

/**
 * Lets a place end in a bare hidden. The function half works out its own value, since its open
 * doors start hidden and its shut ones don't.
 */
const hidden = true;
/**
 * Spread into a prop to give its exposed look. The round table is drawn with old as before_4 and
 * with this as after_4, at the same place and size, so that nothing but the surface changes.
 */
const gold = { color: 'gold' } as const;
/**
 * The poor look of the same props. It can be joined with other settings, as in kaimen, where the
 * old door is also open.
 */
const old = { dirty: 1, cracked: 1 } as const;

/**
 * Kept by itself because the golden card borrows both its picture and its box.
 */
const blue = drawProp('icon:credit-card');
/**
 * The colours are replaced as plain text in the SVG, so they must match the icon's own spelling
 * exactly. If they didn't, nothing would fail and the card would simply keep its colours. The box
 * is handed over as a function, uncalled, and still fits, as recolouring doesn't change the size.
 */
const goldCard = drawing(() => blue.svg().replaceAll('#00a6ed', '#ffd048').replaceAll('#321b41', '#b5701f'), blue.box);
/**
 * Three cards of size 90, from one to the next 30 to the side and 22 in height, so that they lie
 * as a fan.
 */
const cards = collage([goldCard, 30, 44, 90], [goldCard, 0, 22, 90], [goldCard, -30, 0, 90]);
/**
 * Shared by the five entries built on the next line, so a change here changes them together.
 */
const proud = { motion: 'idle', mood: 'smug' } as const;
/**
 * Makes at_1 to at_5, the parents' smug look whenever one of the first five things is exposed. The
 * keys are put together at run time, so the compiler knows them as plain strings and won't notice
 * a wrong one.
 */
const boasts = Object.fromEntries([1, 2, 3, 4, 5].map(step => [`at_${step}`, proud]));
/**
 * Belongs to the rich clothes alone. The win can't come while the rags are on, since step 14 waits
 * for step 6, and so the fright of at_win isn't needed in the poor figures.
 */
const caught = {
  animation: { motion: 'handsOnHips', mood: 'smug' },
  at_win: { motion: 'scared', mood: 'shocked' },
} as const;
/**
 * Worn by both parents once they are rich, as a slot named chain.
 */
const chain = { look: 'necklace' } as const;
/** Out of the books. */
const jinka = { icon: goldCard, size: 80, hidden } as const;
/**
 * The card from the books, hidden in his hand until step 7. Both his figures carry it, because
 * steps 6 and 7 may be done in either order and he may be in rags or in a suit by then.
 */
const his = { after_7: { ...jinka, at: 'handLeft' } } as const;
/**
 * The same card for her, in the other hand.
 */
const hers = { after_7: { ...jinka, at: 'handRight' } } as const;
/**
 * The motion has to suit the hand in his: a card in handLeft goes with holdUpLeft. If one of them
 * is changed alone, he lifts an empty hand.
 */
const showsHis = { at_7: { motion: 'holdUpLeft', mood: 'smug' } } as const;
/**
 * Her card is in handRight, which goes with holdUp.
 */
const showsHers = { at_7: { motion: 'holdUp', mood: 'smug' } } as const;
/**
 * The poor figure, shown as ba until step 6. The entries at_1 to at_5 and at_7 don't overlap, so
 * the order of the two spreads doesn't matter.
 */
const father = person('father', { wears: 'rags', mood: 'sad', slots: his, acts: { ...boasts, ...showsHis } });
/**
 * Takes the place of the figure in rags at step 6, with the same position and scale, so that he
 * seems to change clothes on the spot.
 */
const richFather = person('father', {
  wears: 'suit',
  color: 'navy',
  slots: { chain, ...his },
  acts: { ...caught, ...showsHis },
});
/**
 * Built like the father, with her own hand and motion for the card.
 */
const mother = person('mother', { wears: 'raggedDress', mood: 'sad', slots: hers, acts: { ...boasts, ...showsHers } });
const richMother = person('mother', {
  wears: 'evening',
  color: 'wine',
  slots: { chain, ...hers },
  acts: { ...caught, ...showsHers },
});
/**
 * Her acts go with the lines she speaks. There is none for at_win2, since that line is her
 * father's. She winks in at_win3, where she owns up that the bottle comes from her own factory,
 * and that is why she holds one from the start.
 */
const daughter = person('woman', {
  hair: 'ponytail',
  wears: 'overalls',
  mood: 'worried',
  slots: { pingzi: { icon: 'draw:waterBottle', at: 'handRight', size: 110 } },
  acts: {
    qiao: { motion: 'knock', mood: 'worried' },
    at_win: { motion: 'handsOnHips', mood: 'shocked' },
    at_win3: { motion: 'handsOnHips', mood: 'wink' },
  },
});

/** With friends in high places. */
const family = photoOf([
  person('father', { mood: 'smug', wears: 'suit' }),
  person('boss', { mood: 'happy' }),
  person('mother', { mood: 'smug', wears: 'evening' }),
]);

/** Broken boards, seen from above as they lie. */
const brokenFloor = drawing(
  () =>
    shape(
      '-104,-20,0 -70,-28,0 -60,-18,0 72,-28,0 108,-18,0 92,0,0 114,16,0 64,28,0 54,18,0 -62,28,0 -108,18,0 -88,2,0',
      '#8a5a3a',
    ) +
    shape(
      '-92,-16,0 -68,-22,0 -58,-12,0 70,-22,0 94,-14,0 78,0,0 98,14,0 62,21,0 52,12,0 -60,21,0 -94,14,0 -74,2,0',
      '#33211f',
    ) +
    line('-74,1 -20,4', '#c98e63', 8) +
    line('34,-3 78,0', '#c98e63', 8),
  () => ({ x: -114, y: -30, width: 230, height: 60 }),
);

/**
 * The middle of the cupboard. Its doors, the places to tap, area8, area13 and the banknotes are
 * all placed from it, but before_8 has its own height of 115, which must follow if this moves.
 */
const CASE = [168, 165] as const;
/**
 * The size of one door's window. The windows sit 52 to either side of the middle, half of 104, so
 * they meet without a gap: 64 to 168 and 168 to 272. Inside, the picture is moved back by the same
 * 52, so both windows show their half of one whole cupboard. Its foot is at 165 - 50 = 115, where
 * before_8 stands, and the cupboard doesn't jump when it turns to gold.
 */
const LEAF = [104, 130] as const;
/** One half of the golden cupboard, open or shut. */
const half = (side: 1 | -1, open: 0 | 1) =>
  window(
    LEAF,
    {
      [`${open ? 'open' : 'shut'}${side}`]: picture(drawProp('cupboard', { open, inside: [], ...gold }), {
        stands: [-side * 52, -50],
        scale: 0.47,
      }),
    },
    { at: [CASE[0] + side * 52, CASE[1]], hidden: open === 1 },
  );

/**
 * Shared by the shut, the open and the golden door. The middle is at -215 + 150 = -65, which
 * area14 repeats by hand, so the two have to be moved together.
 */
const DOOR = { stands: [305, -215], size: [150, 300] } as const;

/**
 * A number ties things together: step 4 has before_4 as the poor thing, after_4 as the rich one
 * and area4 as the place to drop a card. Four areas start hidden and wait for something else:
 * area10 for the long press on the hole, area12 and area8 for the photo to be swiped aside, and
 * area13 for the cupboard. Thus step 11 leads to 12 and 8, and 8 to 13. Step 14 names the other
 * thirteen in its after. Steps 21 to 24 are traps for cards on what is genuine or exposed already,
 * and inTheEnd puts off the loss until the last.
 */
export default eventScene({
  id: 27619,
  name: '爸妈一直在装穷',
  title: '揭穿十四样装穷的东西',
  loses: { at: 1, inTheEnd: true },
  levelType: '真假',
  view: { at: [30, -110], width: 700 },
  sounds: { bgm: { music: 'home' }, knock: { sound: 'knock' } },
  bubbles: {
    talkFather: { at: [-105, 55], who: ['ba', 'richBa'], tail: 'right', mood: 'happy' },
    talkMother: { at: [30, 50], who: ['ma', 'richMa'], mood: 'happy' },
    talkDaughter: { at: [310, 95], who: 'nv', tail: 'right', voice: 'girl' },
  },
  lines: {
    wish_9: ['talkFather', '窗户漏风，晚上还老闪红灯'],
    wish_7: ['talkFather', '书我们从来不翻，怕翻丢了'],
    wish_10: ['talkMother', '地上那洞，亮得我睡不着'],
    wish_3: ['talkMother', '光吃馒头，我咋还胖了八斤'],
    start: ['talkFather', '闺女，家里就一个馒头了，你吃'],
    start2: ['talkDaughter', '这门敲着像金的，爸妈有事瞒着我'],
    start3: ['talkDaughter', '我去捡瓶子了'],
    not_14: ['talkFather', '闺女捡瓶子去了，门最后再揭'],
    not_3: ['talkMother', '别碰，那是明天的早饭'],
    shut: ['talkMother', '柜子别开，开两下也别开'],
    lose: ['talkFather', '真东西你都揭，那咱家就是真穷'],
    lose2: ['talkDaughter', '那我接着捡瓶子去'],
    win: ['talkDaughter', '爸，妈，你们瞒了我二十年'],
    win2: ['talkFather', '闺女，咱有钱，别捡瓶子了'],
    win3: ['talkDaughter', '我也装的，这瓶子是我厂里产的'],
  },
  vain: {
    pingzi: ['talkMother', '闺女捡的瓶子是真的，一个一毛'],
    zhuwang: ['talkFather', '这蜘蛛是真穷，天天吃蚊子'],
    longClick10: ['talkMother', '一个小洞，按住了才看得清'],
    LSlide12: ['talkFather', '照片后面没东西，别往左边挪'],
    after_LSlide12: { LSlide12: ['talkFather', '照片是真的，再揭还是真的'] }, // it hangs before the cobweb
    before_kai13: { doubleClick13: 'shut' },
    before_kai133: { doubleClick133: 'shut' },
    brought: ['talkFather', '这儿没贴假的，换个地方揭'],
    before_6: {
      ba: { else: ['talkFather', '爸是真的，补丁是新缝的'] },
      ma: { else: ['talkMother', '妈是亲的，裙边是现剪的'] },
    },
    ba: { else: ['talkFather', '别揭我，我是真爸爸'] },
    ma: { else: ['talkMother', '别揭我，妈是亲的'] },
  },
  steps: [
    { id: 1, tips: '拖动揭穿给破地板', says: ['talkFather', '还是地毯软，装穷太硌脚'] },
    { id: 2, tips: '拖动揭穿给破桌子', says: ['talkFather', '一整块红木，漂洋过海来的'] },
    { id: 3, tips: '拖动揭穿给馒头饭碗', says: ['talkMother', '馒头底下是龙虾，天天吃也腻'] },
    { id: 4, tips: '拖动揭穿给茶几', says: ['talkMother', '茶几是金的，就是没人搬得动'] },
    { id: 5, tips: '拖动揭穿给破旧报纸', says: ['talkFather', '报纸包着摇钱树，今天还没摇'] },
    { id: 6, tips: '拖动揭穿给破衣服（父母）', says: ['talkMother', '一会儿还要开会，是该换身像样的'] },
    { id: 7, tips: '拖动揭穿给书本', says: ['talkFather', '书里夹的全是金卡，哪张能坐公交'] },
    { id: 8, tips: '拖动揭穿给破柜子', says: ['talkMother', '金柜子的钥匙，在另一个金柜子里'] },
    { id: 9, tips: '拖动揭穿给破窗', says: ['talkFather', '风是假的，两个摄像头是真的'] },
    {
      id: 10,
      tips: '长按地板上的破洞放大，|拖动揭穿给地板上的破洞',
      says: ['talkMother', '金条放哪都嫌重，就塞洞里了'],
    },
    { id: 11, tips: '拖动揭穿给破旧奖状', says: ['talkFather', '跟富豪朋友合个影，就这张是真的'] },
    { id: 12, tips: '左滑富豪合影，|拖动揭穿给破碗', says: ['talkMother', '拍卖会买的碗，也就几个亿'] },
    { id: 13, tips: '双击打开柜子，|拖动揭穿给几毛钱', says: ['talkFather', '零钱太多，实在没地方放'] },
    {
      id: 14,
      after: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13],
      tips: '拖动揭穿给门',
      says: ['talkDaughter', '爸妈，我捡瓶子回来了'],
    },
    {
      id: 21,
      trap: true,
      errorTips: '您的操作已失误，合影不用揭穿',
      says: ['talkFather', '照片是真的，你冤枉我一回'],
    },
    { id: 22, trap: true, errorTips: '您的操作已失误，瓶子不用揭穿', says: ['talkMother', '瓶子真能卖一毛，揭它干啥'] },
    { id: 23, trap: true, errorTips: '您的操作已失误，蜘蛛网不用揭穿', says: ['talkFather', '蜘蛛是真穷，你还揭它'] },
    { id: 24, trap: true, errorTips: '您的操作已失误，揭穿过的不用再揭', says: ['talkMother', '都露馅了，咋还揭呀'] },
  ],
  game: {
    home: picture(backdrop('room', 'evening')),
    before_9: group(
      {
        pane9: picture(drawProp('window', old), { size: 170 }),
        hongdeng: picture('icon:red-circle', { at: [34, 36], size: 18, has: [component('NodeAnimation')] }),
      },
      { at: [-265, 160] },
    ),
    after_9: group(
      {
        pane: picture('window', { size: 170 }),
        one: picture('cctv', { at: [-60, 95], size: 76 }),
        other: picture('cctv', { at: [90, 90], size: 76 }),
      },
      { at: [-265, 160], hidden },
    ),
    area9: area([180, 190], { at: [-265, 160] }),
    jia: picture('wallShelf', { stands: [112, 92], size: 240 }),
    wan: picture(drawProp('bowl', old), { at: [40, 185], size: 90, hidden }),
    after_12: picture(drawProp('bowl', gold), { at: [40, 185], size: 100, hidden }),
    area12: area([110, 130], { at: [25, 190], hidden }),
    before_14: picture(drawProp('door', old), DOOR),
    kaimen: picture(drawProp('door', { open: 1, ...old }), { ...DOOR, hidden }),
    after_14: picture(drawProp('door', { open: 1, ...gold }), { ...DOOR, hidden }),
    area14: area([150, 300], { at: [305, -65] }),
    before_8: picture(drawProp('cupboard', old), { stands: [CASE[0], 115], scale: 0.47, hidden }),
    after_8: group({ kai13: half(-1, 1), kai133: half(1, 1) }, { hidden }),
    area8: area([150, 120], { at: CASE, hidden }),
    // Two things here are as poor as they look, and all others give themselves away.
    zhuwang: picture('icon:spider-web', { at: [-130, 215], size: 110 }),
    pingzi: picture(collage(['waterBottle', -30, 0, 84], ['waterBottle', 0, 0, 84], ['waterBottle', 30, 0, 84]), {
      stands: [95, -465],
      size: 84,
    }),
    before_5: group({
      qian: picture('icon:dollar-banknote', { at: [-298, -132], size: 54, angle: 60 }),
      baozhi: picture('icon:newspaper', { stands: [-325, -215], size: 110 }),
    }),
    after_5: group(
      {
        tree: picture('icon:deciduous-tree', { stands: [18, -95], size: 170 }),
        money1: picture('icon:coin', { at: [-14, 36], size: 34 }),
        money2: picture('icon:coin', { at: [42, 44], size: 34 }),
        money3: picture('icon:coin', { at: [16, -2], size: 34 }),
      },
      { at: [-325, -120], hidden },
    ),
    area5: area([110, 140], { at: [-325, -160] }),
    before_2: picture(drawProp('table', old), { stands: [-215, -345], size: 210 }),
    after_2: picture(drawProp('table', { color: 'wine' }), { stands: [-215, -345], size: 210, hidden }),
    area2: area([210, 100], { at: [-215, -300] }),
    before_3: group({
      xia: picture('icon:lobster', { at: [-192, -186], size: 46 }),
      bun: picture('steamedBun', { at: [-215, -170], size: 62 }),
      wanfan: picture(drawProp('bowl', old), { stands: [-215, -232], size: 90 }),
    }),
    after_3: picture('icon:lobster', { stands: [-215, -232], size: 110, hidden }),
    area3: area([110, 96], { at: [-215, -195] }),
    before_1: picture(shadowless(brokenFloor), { at: [-245, -600] }),
    after_1: picture(drawProp('carpet', { color: 'red' }), { at: [-245, -600], size: 210, hidden }),
    area1: area([240, 100], { at: [-245, -600] }),
    before_6: group({
      ba: figure(father, { at: [-90, -390], scale: 0.72 }),
      ma: figure(mother, { at: [28, -390], scale: 0.72 }),
    }),
    after_6: group(
      {
        richBa: figure(richFather, { at: [-90, -390], scale: 0.72 }),
        richMa: figure(richMother, { at: [28, -390], scale: 0.72 }),
      },
      { hidden },
    ),
    area6: area([210, 380], { at: [-30, -200] }),
    nv: figure(daughter, { at: [150, -340], scale: 0.72 }),
    before_4: picture(drawProp('roundTable', old), { stands: [235, -440], size: 190 }),
    after_4: picture(drawProp('roundTable', gold), { stands: [235, -440], size: 190, hidden }),
    area4: area([190, 110], { at: [235, -395] }),
    before_7: group({
      ka: picture(goldCard, { at: [262, -290], size: 40, angle: 70 }),
      shu: picture('icon:books', { stands: [235, -350], size: 90 }),
    }),
    after_7: picture(cards, { stands: [235, -350], size: 120, hidden }),
    area7: area([110, 96], { at: [235, -310] }),
    dong: picture('icon:hole', { at: [225, -520], size: 110 }),
    before_10: picture('sparkles', { at: [225, -518], size: 50 }),
    longClick10: touched([130, 90], { at: [225, -520] }),
    area10: group(
      { hole: picture('icon:hole', { size: 230 }), glimmer: picture('sparkles', { size: 90 }) },
      { at: [225, -520], size: [230, 150], hidden },
    ),
    after_10: picture('goldBar', { at: [225, -505], size: 150, hidden }),
    area13: group(
      {
        coin: picture('icon:coin', { at: [-36, -6], size: 46 }),
        coin2: picture('icon:coin', { at: [36, -6], size: 46 }),
      },
      { at: CASE, size: [150, 120], hidden },
    ),
    after_13: picture('banknotes', { at: CASE, size: 100, hidden }),
    men8: group(
      {
        guan13: half(-1, 0),
        guan133: half(1, 0),
        doubleClick13: touched([74, 110], { at: [CASE[0] - 38, CASE[1]] }),
        doubleClick133: touched([74, 110], { at: [CASE[0] + 38, CASE[1]] }),
      },
      { hidden },
    ),
    before_11: picture(drawProp('certificate', old), { at: [90, 185], size: 280 }),
    area11: area([270, 200], { at: [90, 185] }),
    LSlide12: touched(family, { at: [90, 185], size: 280, hidden }),
    hearts: hearts(1, [0, 395]),
    cards: { ...wordCards('揭穿', 14, [-40, -590]), place: { hidden } },
  },
});
