// A boy has ten minutes and a living room to become an emperor with a court. The school play is about a turnip.

import { dot, line, repeat, shape } from '../../../art/draw.ts';
import { byItself, COVERED, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { chapter } from '../eventScene/chapters.scene.ts';
import { carried, eventScene, touched } from '../eventScene/eventScene.scene.ts';

const hidden = true;
const [LEFT, RIGHT] = [-190, 190];
const half = (place: Parameters<typeof backdrop>[0], x: number) =>
  window([372, COVERED.height], { [place]: picture(backdrop(place), { at: [x < 0 ? 0 : 0, 0] }) }, { at: [x, 0] });

/** A curtain of beads, as it hangs in a door. */
const beads = drawing(
  () =>
    line('0,0 110,0', '#8a5a3a', 8) +
    repeat(6, i => repeat(7, j => dot(5 + i * 20, 16 + j * 17, 7, (i + j) % 2 ? '#f2596f' : '#ffd25e'))),
  () => ({ x: -6, y: -4, width: 122, height: 130 }),
);
/** It was a lid of copper until now. */
const gong = drawProp('lid', { color: 'gold' });
/** What the teacher has given him belongs to a turnip. */
const leaf = {
  icon: drawing(
    () =>
      shape('0,-30 34,-56 26,-80 36,-104 0,-150 -36,-104 -26,-80 -34,-56', '#4fae45') +
      line('0,20 0,-126', '#d9f0c0', 7),
    () => ({ x: -42, y: -156, width: 84, height: 180 }),
  ),
  at: 'handLeft',
  size: 130,
} as const;
const court = byItself({ look: 'officialHat' });

const emperor = person('boy', {
  wears: 'palace',
  color: 'yellow',
  mood: 'smug',
  slots: { mian: { look: 'emperorHat' }, yuxi: { icon: 'icon:plunger', at: 'handRight', size: 150 }, ye: leaf },
  acts: {
    at_win: { motion: 'still', mood: 'smug', pose: 'sit' },
    at_win2: { motion: 'still', mood: 'shocked', pose: 'sit' },
    at_lose: { motion: 'shake', mood: 'dizzy', pose: 'sit' },
  },
});
const boy = person('boy', {
  wears: 'tshirt',
  color: 'sky',
  mood: 'worried',
  slots: {
    ye: leaf,
    pao: { wear: 'palace', color: 'yellow', hidden },
    mian: { look: 'emperorHat', hidden },
    yuxi: { icon: 'icon:plunger', at: 'handRight', size: 150, hidden },
  },
  acts: {
    at_1: { motion: 'dance', mood: 'joy' },
    at_3: { motion: 'handsOnHips', mood: 'smug' },
    at_10: { motion: 'still', mood: 'smug', pose: 'sit' },
  },
});
/** He shows what is still lacking. */
const rival = person('boy', {
  hair: 'short',
  hairColor: 'black',
  wears: 'palace',
  color: 'yellow',
  mood: 'smug',
  slots: { mian: { look: 'emperorHat' } },
});
const mother = person('mother', {
  mood: 'shocked',
  acts: {
    at_1: { motion: 'clap', mood: 'happy' },
    at_8: { motion: 'laugh', mood: 'joy' },
    at_lose: { motion: 'handsOnHips', mood: 'angry' },
  },
});
const father = person('father', { wears: 'pyjamas', mood: 'sleepy', slots: { mao: { look: 'officialHat', hidden } } });
const minister = person('father', {
  wears: 'pyjamas',
  mood: 'sleepy',
  slots: { mao: { look: 'officialHat' } },
  acts: { at_10: { motion: 'bow', mood: 'sleepy' } },
});

export default eventScene({
  id: 26988,
  name: '上朝大变装',
  title: '用家里的东西帮他上朝',
  loses: { at: 'end' },
  levelType: '搞笑',
  view: { at: [0, -170], width: 750 },
  bubbles: {
    nan_talk: { at: [130, -60], tail: 'right' },
    ma_talk: { at: [-190, 45], who: 'mama' },
    ba_talk: { at: [305, -345], who: 'after_8', tail: 'right' },
    shi_talk: { at: [-200, 80], who: 'after_win2' },
    huang_talk: { at: [120, 90], who: 'nan3', tail: 'right' },
    chen_talk: { at: [-200, 80], who: 'ma4' },
  },
  lines: {
    wish_2: ['nan_talk', '皇上眼前得挡着，看不清谁骂他'],
    wish_8: ['nan_talk', '还缺个大臣，站着能睡着那种'],
    wish_9: ['nan_talk', '还缺个忠臣，见了我就摇尾巴'],
    wish_6: ['nan_talk', '上朝得敲锣，家里啥一敲就响'],
    wish_3: ['nan_talk', '皇上得有玉玺，咱家啥能盖章'],
    '10001': ['nan_talk', '妈，我也演皇上，老师就发了片叶子'],
    '10002': ['ma_talk', '衣服呢，你咋现在才说'],
    warn_move10: ['nan_talk', '先别抱我，皇上最后才到'],
    not_10: ['nan_talk', '还没备齐呢，坐早了'],
    lose: ['chen_talk', '没备齐就上朝，坐地上了吧'],
    win: ['huang_talk', '众爱卿，上朝'],
    win2: ['shi_talk', '小明，今天演拔萝卜'],
    win3: ['shi_talk', '你演的是萝卜'],
  },
  vain: {
    click1: ['ma_talk', '我睡觉穿的，都在衣柜里'],
    USlide2: ['ma_talk', '窗帘后面叮叮当当的，往上拉'],
    click7: ['ma_talk', '箱子里还有个大臣'],
    longClick8: ['ma_talk', '你爸在里面，按久点才醒'],
    mama: { brought: ['ma_talk', '给我干啥，我又不上台'], else: ['ma_talk', '他现在才说，我也刚知道'] },
    before_1: { chao: { move10: '10001' } },
    chao: {
      maomi: ['nan_talk', '猫见谁都不跪，当不了臣'],
      yinzhang: ['nan_talk', '萝卜刻的章，盖不了圣旨'],
      move10: ['nan_talk', '东西备齐了，朕才坐龙椅'],
      brought: ['nan_talk', '这是给我的，别扔地上'],
    },
  },
  pages: {
    win: {
      theatre3: picture(backdrop('stage')),
      carpet3: picture('carpet', { at: [0, -430], size: 560 }),
      chair3: picture('armchair', { stands: [70, -330], size: 270 }),
      nan3: figure(emperor, { at: [70, -400], scale: 1.05 }),
      bear3: picture('icon:teddy-bear', { stands: [280, -470], size: 170 }),
      hat3: picture(court, { at: [280, -290], size: 140 }),
      cord3: picture('fishingLine', { at: [290, 240], size: [6, 290] }),
      gong3: picture(gong, { at: [290, 60], size: 110 }),
      ba3: figure(minister, { at: [-290, -600], scale: 0.92 }),
      gou3: picture('dog', { stands: [200, -610], size: 150 }),
      hat4: picture(court, { at: [232, -492], size: 105 }),
      after_win2: figure(person('teacher', { mood: 'worried', acts: { at_win3: { motion: 'give', mood: 'happy' } } }), {
        at: [-175, -410],
        scale: 0.95,
        hidden,
      }),
      after_win3: picture('icon:carrot', { at: [-70, -120], size: 150, hidden }),
    },
    lose: {
      theatre4: picture(backdrop('stage')),
      ban1: picture(drawProp('plank', { color: '#f2755a' }), { at: [20, -420], size: 200, angle: 25 }),
      ban2: picture(drawProp('plank', { color: '#f2755a' }), { at: [170, -430], size: 200, angle: -20 }),
      nan4: figure(emperor, { at: [95, -420], scale: 1 }),
      ma4: figure(mother, { at: [-190, -440], scale: 0.95 }),
    },
  },
  steps: chapter(1, [
    { id: 1, tips: '点击打开衣柜，|拖动睡袍给男孩', says: ['nan_talk', '妈妈的睡袍，黄的就是龙袍'] },
    { id: 2, tips: '上滑窗帘，|拖动珠帘给男孩', says: ['nan_talk', '挡眼睛，看不见谁在造反'] },
    { id: 3, tips: '拖动马桶吸给男孩', says: ['nan_talk', '玉玺在手，哪里不通通哪里'] },
    { id: 4, tips: '拖动按摩椅到舞台', says: ['nan_talk', '龙椅还会震，江山有点抖'] },
    { id: 5, tips: '拖动红地毯到舞台', says: ['ma_talk', '刚洗的，让大臣脱鞋'] },
    { id: 6, tips: '拖动锅盖到舞台', says: ['ma_talk', '铜锣有了，晚饭没盖了'] },
    { id: 7, tips: '点击打开箱子，|拖动玩具熊到舞台', says: ['nan_talk', '熊大人，站直了'] },
    { id: 8, tips: '长按被子，|拖动爸爸到舞台', says: ['ba_talk', '臣想告老还乡'] },
    { id: 9, tips: '拖动小狗到舞台', says: ['nan_talk', '这位爱卿，不许在台上抬腿'] },
    {
      id: 10,
      after: [1, 2, 3, 4, 5, 6, 7, 8, 9],
      tips: '拖动男孩到龙椅',
      says: ['nan_talk', '朕坐好了，拉幕布'],
    },
    {
      id: 20,
      unless: [1, 2, 3, 4, 5, 6, 7, 8, 9],
      extra: true,
      trap: true,
      errorTips: '您的操作已失误，正确操作为：最后拖动男孩到龙椅',
      says: ['nan_talk', '还没备齐呢，坐早了'],
    },
  ]),
  game: {
    home: half('livingRoom', LEFT),
    theatre: half('stage', RIGHT),
    chao: area([350, 980], { at: [RIGHT, -170] }),
    huang2: figure(rival, { at: [312, -235], scale: 0.5 }),
    after_5: picture('carpet', { at: [200, -400], size: 330, hidden }),
    cord: group({ after_6: picture('fishingLine', { at: [290, 240], size: [6, 290], hidden }) }),
    after_6: picture(gong, {
      at: [290, 60],
      size: 110,
      hidden,
      has: [component('NodeAnimation', { motion: 'swing' })],
    }),
    after_4: picture('armchair', { stands: [250, -330], size: 200, hidden }),
    long: area([200, 260], { at: [250, -220] }),
    after_7: group(
      {
        xiong: picture('icon:teddy-bear', { stands: [0, -60], size: 120 }),
        m7: picture(court, { at: [0, 58], size: 110 }),
      },
      { at: [70, -545], hidden },
    ),
    after_8: figure(minister, { at: [305, -650], scale: 0.62, hidden }),
    after_9: group(
      { gou: picture('dog', { stands: [0, -60], size: 120 }), m9: picture(court, { at: [26, 34], size: 84 }) },
      { at: [195, -590], hidden },
    ),
    guizi: picture(drawProp('wardrobe', { open: 1 }), { stands: [-300, -170], size: 140, hidden }),
    move1: carried(outfit('palace', { color: 'yellow' }), { at: [-300, -70], size: 110, hidden }),
    click1: touched('wardrobe', { stands: [-300, -170], size: 140 }),
    move2: carried(beads, { at: [-115, 225], hidden }),
    USlide2: touched('curtains', { at: [-115, 225], size: 170 }),
    // Both seem to be wanted at court, and are not.
    yinzhang: carried('radishSeal', { stands: [-310, 34], size: 66 }),
    maomi: carried('cat', { stands: [-75, -45], size: 100 }),
    mama: figure(mother, { at: [-190, -330], scale: 0.68 }),
    move4: carried('armchair', { stands: [-70, -330], size: 130 }),
    move3: carried('icon:plunger', { at: [-325, -255], size: 90 }),
    move6: carried(gong, { at: [-315, -400], size: 110, reach: [120, 90] }),
    move5: carried('carpet', { at: [-215, -420], size: 140, reach: [150, 90] }),
    openCarton: picture(drawProp('carton', { open: 1 }), { stands: [-320, -598], size: 130, hidden }),
    move7: carried('icon:teddy-bear', { at: [-320, -535], size: 100, hidden }),
    click7: touched('carton', { at: [-320, -555], size: 120 }),
    move9: carried('dog', { at: [-75, -430], size: 110 }),
    move8: carried(
      undefined,
      { at: [-130, -570], size: [150, 170], hidden },
      {
        baba: figure(father, { at: [0, -90], scale: 0.4 }),
      },
    ),
    zzz: picture('zzz', { at: [-60, -490], size: 70, has: [component('NodeAnimation')] }),
    longClick8: touched('quilt', { at: [-130, -580], size: 200 }),
    move10: group(
      { nan: figure(boy, { at: [0, -150], scale: 0.76 }), move: area([0, 0]) },
      { at: [100, -250], size: [150, 310] },
    ),
  },
});
