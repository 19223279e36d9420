// An angler must not come home without a fish again. The river god lives where he casts, and would like to sleep in.

import { group as moved } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  component,
  figure,
  fullLength,
  group,
  picture,
  shadowless,
  window,
} from '../../../workshop/kit/index.ts';
import { carried, touched } from './sceneScore.scene.ts';
import { toolTrayScene } from './toolTray.scene.ts';

const floats = component('NodeAnimation', { motion: 'float', size: 8, seconds: 2 });

const angler = person('man', {
  color: 'green',
  slots: { hat: { look: 'strawHat' } },
  acts: {
    worried: { motion: 'think', mood: 'worried' },
    pleased: { motion: 'idle', mood: 'joy' },
    amazed: { motion: 'idle', mood: 'shocked' },
    sly: { motion: 'idle', mood: 'smug' },
    sorry: { motion: 'idle', mood: 'sad' },
  },
});
const god = person('emperor', {
  slots: { fish: { icon: fullLength(animal('fish')), at: 'handLeft', size: 150, hidden: true } },
  acts: { shengli: { motion: 'idle', mood: 'smug' }, tired: { motion: 'idle', mood: 'sleepy' } },
});
const fish = animal('fish', { acts: { shibai: { motion: 'idle', mood: 'smug' } } });
/** With its bait at the end of the line. */
const baited = drawing(
  () => {
    const { x, y, width, height } = drawProp('fishingRod').box();
    const at = `translate(${x + width * 0.94} ${y + height * 0.55}) scale(${height / 260})`;
    return drawProp('fishingRod').svg() + moved(at, drawProp('baitBall').svg());
  },
  () => drawProp('fishingRod').box(),
);
const bank = picture(backdrop('meadow'));
const pond = picture(drawProp('puddle', { high: 300 }), { at: [215, -170], size: [640, 330] });

export default toolTrayScene({
  id: 27165,
  name: '钓鱼佬永不空军',
  title: '备好渔具去钓鱼',
  levelType: '动脑',
  view: {
    at: [0, -110],
    width: 740,
    of: {
      bank,
      pond,
      angler: figure(angler, { at: [-200, -520], scale: 1.08 }),
      rod: picture('fishingRod', { at: [10, -110], size: 420 }),
      fish: figure(fish, { at: [240, -290], scale: 0.8 }),
    },
  },
  bubbles: {
    nan_talk: { at: [-130, 180], who: 'owner' },
    water_talk: { at: [190, -130], tail: 'right', voice: 'oldMan', who: 'deep' },
    nan3_talk: { at: [-160, 60], who: 'nan4' },
    god_talk: { at: [150, 200], who: 'jiesuan4', tail: 'right', voice: 'oldMan' },
    fish_talk: { at: [150, -100], who: 'jiesuan3', tail: 'right', voice: 'boy' },
  },
  vain: {
    owner: {
      item5: ['nan_talk', '我有手，是怕手先睡着'],
      item2: ['nan_talk', '闻着是香，可这是鱼的早饭'],
      item3: ['nan_talk', '我不渴，盆渴'],
      brought: ['nan_talk', '给我干啥，我又不是鱼'],
    },
    water: {
      item2: ['nan_talk', '这么干，倒下去就散了'],
      item4: ['nan_talk', '用手捞呀，那还叫钓鱼佬吗'],
      item6: ['nan_talk', '竿先给我，我来甩'],
      brought: ['nan_talk', '先别往湖里放，鱼还没醒'],
    },
  },
  lines: {
    wish_2: ['nan_talk', '盆里空空的，请鱼喝西北风呀'],
    wish_3: ['nan_talk', '这料太干，鱼吃了要打嗝'],
    wish_4: ['nan_talk', '干的湿的各过各的，谁去劝劝'],
    wish_6: ['nan_talk', '我两手空空，像来游泳的'],
    wish_7: ['nan_talk', '竿在岸上，鱼在水里，咋联系'],
    wish_8: ['nan_talk', '鱼来没来，水下又没装门铃'],
    wish_9: ['nan_talk', '漂在线上来回遛弯，谁管管'],
    wish_10: ['nan_talk', '线太轻，在水面上晒太阳'],
    wish_11: ['nan_talk', '鱼吃完一抹嘴就走，留不住'],
    wish_13: ['nan_talk', '光请人家吃铁，不太好吧'],
    hungry: ['fish_talk', '闻着香了，盆里剩的归谁呀'],
    start: ['nan_talk', '老婆说，再空手就别回家了'],
    wish_1: ['nan_talk', '鱼也讲究，吃饭得有个碗'],
    wish_5: ['nan_talk', '一会儿我要打盹，谁替我举着'],
    warn_item15: ['nan_talk', '竿先别甩，水里那几位等着开饭'],
    no_15: ['nan_talk', '它们还饿着肚子，谁肯理我'],
    not_2: ['nan_talk', '饵料往哪倒，先放个盆'],
    not_3: ['nan_talk', '水先别倒，湖里有的是'],
    not_4: ['nan_talk', '盆里没有料，给盆按摩呀'],
    not_7: ['nan_talk', '竿呢，总不能拿线甩鱼'],
    not_8: ['nan_talk', '先绑线，漂又不会飞'],
    not_9: ['nan_talk', '线卡得卡在线上'],
    not_10: ['nan_talk', '没有线，铅块砸的是我的脚'],
    not_11: ['nan_talk', '先绑线，再挂钩'],
    not_13: ['nan_talk', '钩都没有，饵挂哪'],
    not_15: ['nan_talk', '竿架还没支，我举不了一天'],
    lose: ['fish_talk', '饭都不请一顿，谁跟你走'],
    win: ['god_talk', '你掉的是金鱼竿，还是银鱼竿'],
    win2: ['nan3_talk', '都不是，我丢的是面子'],
    win3: ['god_talk', '鱼你拿走，明天让我睡个懒觉'],
  },
  tools: [
    {
      id: 1,
      name: '盆',
      icon: 'basin',
      sound: 'drop',
      tips: '拖动盆到地上',
      says: ['nan_talk', '洗脚盆，全家就它最大'],
    },
    { id: 2, name: '饵料', icon: 'sack', sound: 'pour', tips: '拖动饵料到盆', says: ['nan_talk', '闻着比我的早饭香'] },
    {
      id: 3,
      name: '水',
      icon: 'waterBottle',
      sound: 'pour',
      tips: '拖动水到盆',
      says: ['nan_talk', '水多加面，面多加水'],
    },
    {
      id: 4,
      name: '手',
      icon: 'icon:hand-with-fingers-splayed',
      sound: 'boing',
      tips: '拖动手到盆',
      says: ['nan_talk', '在家不和面，在外是大师'],
    },
    {
      id: 5,
      name: '鱼竿架',
      icon: 'rodRest',
      sound: 'drop',
      tips: '拖动鱼竿架到水边',
      says: ['nan_talk', '竿有架子了，我没有'],
    },
    {
      id: 6,
      name: '鱼竿',
      icon: 'fishingRod',
      sound: 'swipe',
      tips: '拖动鱼竿到钓鱼佬手里',
      says: ['nan_talk', '八千的竿，跟老婆说八十'],
    },
    {
      id: 7,
      name: '线组',
      icon: 'lineSpool',
      sound: 'zip',
      tips: '拖动线组到鱼竿',
      says: ['nan_talk', '这线能拉动一头牛'],
    },
    {
      id: 8,
      name: '鱼漂',
      icon: 'fishingFloat',
      sound: 'pop',
      tips: '拖动鱼漂到鱼线',
      says: ['water_talk', '谁家的灯，晃得我睡不着'],
    },
    {
      id: 9,
      name: '线卡',
      icon: 'lineStopper',
      sound: 'click',
      tips: '拖动线卡到鱼线',
      says: ['nan_talk', '卡住了，嘘，水底下谁在打呼噜'],
    },
    {
      id: 10,
      name: '铅块',
      icon: 'sinker',
      sound: 'drop',
      tips: '拖动铅块到鱼线',
      says: ['water_talk', '哎哟，谁往我枕头上扔铁'],
    },
    {
      id: 11,
      name: '鱼钩',
      icon: 'fishHook',
      sound: 'click',
      tips: '拖动鱼钩到鱼线',
      says: ['nan_talk', '上回它钓到的是我裤子'],
    },
    {
      id: 13,
      name: '鱼饵',
      icon: 'baitBall',
      sound: 'pop',
      tips: '拖动鱼饵到鱼钩',
      says: ['nan_talk', '挂好了，掀开盆盖，剩的先喂鱼'],
    },
    {
      id: 15,
      name: '带饵鱼竿',
      icon: baited,
      sound: 'splash',
      tips: '拖动带饵鱼竿到湖里',
      says: ['nan_talk', '抛竿！晚饭全靠它了'],
    },
  ],
  deeds: [
    {
      id: 16,
      extra: true,
      tips: '右滑盆上的盖子，|拖动剩下的饵到湖里',
      says: ['nan_talk', '先请它们吃饭，再请它们上来'],
    },
  ],
  work: {
    bank,
    pond,
    hungry: group(
      {
        one: figure(fish, { at: [130, -270], scale: 0.42, has: [floats] }),
        two: figure(fish, { at: [275, -230], scale: 0.42, has: [floats] }),
      },
      { hidden: true },
    ),
    owner: figure(angler, { at: [-180, -400], scale: 1.08 }),
    water: area([640, 330], { at: [215, -170] }),
    deep: area([60, 40], { at: [190, -215] }), // somebody sleeps down there
    ground: area([720, 230], { at: [0, -410] }),
    rest: picture('rodRest', { stands: [60, -400], size: [60, 170], hidden: true }),
    rest_box: area([420, 570], { at: [120, -185] }),
    sym_6: group(
      {
        rod: picture(shadowless('fishingRod'), { stands: [20, 0], size: 560 }),
        line: picture('fishingLine', { stands: [300, 46], hidden: true }),
        bob: picture(shadowless('fishingFloat'), { at: [300, 280], size: 86, hidden: true }),
        clip: picture(shadowless('lineStopper'), { at: [300, 212], size: 64, hidden: true }),
        lead: picture(shadowless('sinker'), { at: [300, 150], size: 60, hidden: true }),
        hook: picture(shadowless('fishHook'), { at: [296, 66], size: 74, hidden: true }),
        bait: picture(shadowless('baitBall'), { at: [286, 44], size: 52, hidden: true }),
        rod_box: area([680, 440], { at: [70, 170] }),
      },
      { at: [70, -180], size: [10, 10], scale: 0.75, hidden: true },
    ),
    cast: group(
      {
        gan: picture('fishingRod', { at: [150, -215], size: 280 }),
        piao: picture('fishingFloat', { at: [305, -240], size: 54, has: [floats] }),
      },
      { hidden: true },
    ),
    sym_4: group(
      {
        bowl: picture('basin', { stands: [0, 0], size: 190 }),
        feed: picture('dust', { stands: [0, 50], size: [130, 60], hidden: true }),
        soak: picture('drops', { at: [0, 110], size: 90, hidden: true }),
        dough: picture('baitBall', { stands: [0, 44], size: 60, hidden: true }),
        bowl_box: area([220, 170], { at: [0, 70] }),
      },
      { at: [-240, -450], size: [10, 10], hidden: true },
    ),
    sym_4_close: picture('plate', { at: [-240, -352], size: [210, 60], hidden: true }),
    yuer_move: carried('baitBall', { at: [-240, -360], size: 100, hidden: true }),
    sym_4_close_box: touched([230, 150], { at: [-240, -370], hidden: true }),
  },
  lost: {
    bank3: bank,
    pond3: pond,
    nan3: figure(angler, { at: [-200, -500], starts: 'sorry' }),
    rest3: picture('rodRest', { stands: [60, -400], size: [60, 170] }),
    gan3: picture('fishingRod', { at: [150, -215], size: 280 }),
    pen3: picture('basin', { stands: [-20, -610], size: 190 }),
    gai3: picture('plate', { at: [-20, -512], size: [210, 60] }),
    water3: window(
      [420, 420], // nothing throws a shadow there
      { jiesuan3: figure(fish, { at: [0, -130], scale: 0.9, starts: 'shibai', has: [floats] }) },
      { at: [210, -170] },
    ),
  },
  won: {
    bank4: bank,
    pond4: pond,
    pen4: picture('basin', { stands: [-20, -610], size: 190 }),
    jiesuan4: figure(god, { at: [190, -340], scale: 0.95, starts: 'shengli' }),
    waves: picture('splash', { at: [190, -280], size: [380, 170] }),
    rest4: picture('rodRest', { stands: [60, -400], size: [60, 170] }),
    nan4: figure(angler, { at: [-190, -540], starts: 'amazed' }),
    endView: picture(fullLength(animal('fish')), { at: [-100, -300], size: 130, hidden: true }),
  },
});
