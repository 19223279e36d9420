// Cup noodles and a rice ball fight in a ring. The hungry referee calls it a draw, and tips both into one bowl.

import { person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried } from './sceneScore.scene.ts';
import { looks, upgradeContest } from './upgradeContest.scene.ts';

/**
 * Passed as a shorthand property: to the two egg slots of a fighter, which the level shows at
 * steps 5 to 8, and to the bowl, which appears when the match is won.
 */
const hidden = true;

/** Somebody in shorts, with a meal for a head. */
const fighter = (head: 'draw:cupNoodles' | 'rice-ball', color: 'red' | 'blue', isReady = false) => {
  // The two heads carry their faces at different heights: -22 on the rice ball, 22 on the cup.
  // Both lian and xiao take this one number, so a fighter who swaps the plain face for the glad
  // one keeps it in the same spot.
  const faceAt = head === 'rice-ball' ? -22 : 22;
  // The slot names are keys for the level, which shows and hides them by name, so a rename here
  // must be made there too. lian and xiao start as opposites, leaving one face in view; with
  // isReady the glad face, the gloves and the cape are on from the start, while the eggs stay
  // hidden either way. The z values rise from the head at 77 through the faces at 78 to the chest
  // egg at 95 and the head egg at 99, so a face is not lost behind the meal it belongs to.
  return person('athlete', {
    hair: 'none',
    color,
    build: 'slim',
    slots: {
      tou: { icon: head, at: 'face', size: head === 'rice-ball' ? 250 : 240, dy: -12, z: 77 },
      lian: { icon: 'draw:plainFace', at: 'face', size: 100, dy: faceAt, z: 78, hidden: isReady },
      dan: { icon: 'egg', at: 'head', size: 70, dy: -40, z: 99, hidden },
      dan2: { icon: 'egg', at: 'chest', size: 80, z: 95, hidden },
      xiao: { icon: 'draw:gladFace', at: 'face', size: 100, dy: faceAt, z: 78, hidden: !isReady },
      quan1: { icon: 'draw:boxingGlove', at: 'handLeft', color, size: 105, hidden: !isReady },
      quan2: { icon: 'draw:boxingGlove', at: 'handRight', color, size: 105, hidden: !isReady },
      pifeng: { look: 'cape', color, hidden: !isReady },
    },
    acts: {
      animation: { motion: isReady ? 'happy' : 'idle' },
      animation2: { motion: 'happy' },
      hit: { motion: 'push' },
      lei: { motion: 'bow' },
    },
  });
};

/** The fans who stand at the barrier and cheer: nobody, two, four. */
const crowd = (x: number, fans: readonly string[]) => {
  // Lays out the first count fans in a row 66 apart, centred on the group. Two fans stand at -33
  // and 33, four at -99, -33, 33 and 99, so the row grows to both sides. A count of zero gives an
  // empty group, and that is the one left visible: hidden is count > 0, so the barrier starts with
  // nobody behind it. The fans keep their order, which means that the first two are still there in
  // the row of four.
  const seen = (count: number) =>
    group(
      Object.fromEntries(
        fans
          .slice(0, count)
          .map((fan, i) => [`mi${i}`, picture(`icon:${fan}`, { at: [(i - (count - 1) / 2) * 66, 46], size: 68 })]),
      ),
      { hidden: count > 0 },
    );
  // The fence is a member beside the three looks and not inside them, so it stays in place
  // whichever row of fans is in view. Both sides share the height of -405 and differ only in x,
  // -227 and 227.
  return group(
    { look0: seen(0), look1: seen(2), look2: seen(4), lan: picture('fence', { size: [290, 90], tint: '#ffd0d8' }) },
    { at: [x, -405], size: [290, 100] },
  );
};

/**
 * Names tie this table together: betters points at an item under left or right, the first entry of
 * a line names a bubble, and the ids of steps are the keys that the level class uses. The list is
 * in order of steps, not of ids. Each side offers eight places for an egg, four on the fighter,
 * two on the food and two at the fence, while wants is 6, so two places per side stay empty in a
 * won match. The food and the crowd have three looks for their two eggs: one before, and one after
 * each.
 */
export default upgradeContest({
  id: 27470,
  name: '泡面大战饭团',
  title: '给泡面和饭团各加6个蛋',
  levelType: '动脑',
  wants: 6,
  props: { what: 'icon:egg', found: true },
  limits: true,
  sides: {
    left: { who: '泡面', button: '泡面出场', errorTips: '您已游戏失败，请重新开始游戏' },
    right: { who: '饭团', button: '饭团出场', errorTips: '您已游戏失败，请重新开始游戏' },
  },
  bubbles: {
    zuo_talk: { at: [-215, 195], who: ['zuo1', 'zuo'], mood: 'angry' },
    you_talk: { at: [185, 195], who: ['you2', 'you1', 'you'], tail: 'right', voice: 'boy', mood: 'angry' },
    ji_talk: { at: [-62, -345], who: 'gongji', voice: 'man' },
    mu_talk: { at: [62, -410], tail: 'right', who: 'muji', voice: 'woman' },
    caipan_talk: { at: [0, 200], tail: 'right' },
    dan_talk: { at: [-187, 25], voice: 'man' },
    gun_talk: { at: [187, -20], who: 'you', tail: 'right', voice: 'boy' },
  },
  vain: {
    zuo: { brought: ['zuo_talk', '我加蛋，不加鸡'], else: ['zuo_talk', '别急，我得先焖三分钟'] },
    you: { brought: ['you_talk', '我包得下蛋，包不下鸡'], else: ['you_talk', '别捏，一捏就散'] },
    before_100: {
      gongji: ['ji_talk', '我不会下，问我媳妇'],
      muji: ['mu_talk', '他不过来，我没心情下蛋'],
    },
    caipan: { brought: ['caipan_talk', '裁判不收蛋，裁判只吃饭'] },
  },
  lines: {
    lift_gongji: ['ji_talk', '这线一划，媳妇归饭团了'],
    wish_1: ['zuo_talk', '空手上台，像来送外卖的'],
    wish_2: ['you_talk', '光着手打，米粒要飞的'],
    wish_9: ['zuo_talk', '壶里光有水，喝着像没睡醒'],
    wish_10: ['you_talk', '我亲戚太素，撑不起场面'],
    wish_11: ['zuo_talk', '我这边，一个喊加油的都没有'],
    wish_12: ['you_talk', '木头又不会鼓掌'],
    '10001': ['caipan_talk', '泡面对饭团，先补六个蛋再打'],
    '10002': ['zuo_talk', '它凉的，我热的，赢定了'],
    full: ['caipan_talk', '这儿满了，别处还饿着'],
    short: ['caipan_talk', '还差一个，谁能现做呀'],
    ready: ['caipan_talk', '蛋发完了，出场吧，我饿了'],
    won_left: ['zuo_talk', '我是泡面，三分钟解决你'],
    won_right: ['you_talk', '我是饭团，抱团抱出名的'],
    few_left: ['zuo_talk', '蛋没加够，我才泡了一半'],
    few_right: ['you_talk', '少个蛋，我一碰就散'],
    lost_left: ['dan_talk', '蛋太多，我成茶叶蛋了'],
    lost_right: ['gun_talk', '蛋太多，我滚出场了'],
    win: ['caipan_talk', '平手，那就倒一个碗里吧'],
    win2: ['caipan_talk', '别打了，你们挡着我勺子了'],
    win3: ['mu_talk', '那个，最后一个蛋能退吗'],
  },
  steps: [
    { id: 1, side: 'left', betters: 'zuo', tips: '拖动鸡蛋给泡面选手', says: ['zuo_talk', '卤蛋塞手套，一拳一个香'] },
    { id: 2, side: 'right', betters: 'you', tips: '拖动鸡蛋给饭团选手', says: ['you_talk', '手套里塞个蛋，打谁谁饿'] },
    {
      id: 9,
      side: 'left',
      betters: 'paomian',
      tips: '拖动鸡蛋到水壶',
      says: ['zuo_talk', '成鸡蛋汤了，裁判咋拿着勺子'],
    },
    {
      id: 10,
      side: 'right',
      betters: 'fantuan',
      tips: '拖动鸡蛋到米饭',
      says: ['you_talk', '米饭加个蛋，亲戚都变贵了'],
    },
    {
      id: 11,
      side: 'left',
      betters: 'langgan_left',
      tips: '拖动鸡蛋到左边围栏',
      says: ['zuo_talk', '发个蛋，观众就有了'],
    },
    {
      id: 12,
      side: 'right',
      betters: 'langgan_right',
      tips: '拖动鸡蛋到右边围栏',
      says: ['you_talk', '收了蛋，喊得比我妈还亲'],
    },
    { id: 3, side: 'left', betters: 'zuo', tips: '拖动鸡蛋给泡面选手', says: ['zuo_talk', '披风都有了，比面饼还气派'] },
    { id: 4, side: 'right', betters: 'you', tips: '拖动鸡蛋给饭团选手', says: ['you_talk', '肚里俩蛋，我是双黄的'] },
    {
      id: 13,
      side: 'left',
      betters: 'paomian',
      tips: '拖动鸡蛋到汤碗',
      says: ['zuo_talk', '再来一个，汤比我都有营养'],
    },
    { id: 14, side: 'right', betters: 'fantuan', tips: '拖动鸡蛋到盖饭', says: ['you_talk', '两个蛋的饭，我得喊它叔'] },
    {
      id: 15,
      side: 'left',
      betters: 'langgan_left',
      tips: '拖动鸡蛋到左边围栏',
      says: ['zuo_talk', '又来俩，都是来等蛋的'],
    },
    {
      id: 16,
      side: 'right',
      betters: 'langgan_right',
      tips: '拖动鸡蛋到右边围栏',
      says: ['you_talk', '坐满了，怎么都在咽口水'],
    },
    { id: 5, side: 'left', betters: 'zuo', tips: '拖动鸡蛋给泡面选手', says: ['zuo_talk', '头顶放一个，我是豪华版'] },
    { id: 6, side: 'right', betters: 'you', tips: '拖动鸡蛋给饭团选手', says: ['you_talk', '头上再顶一个，显高'] },
    { id: 7, side: 'left', betters: 'zuo', tips: '拖动鸡蛋给泡面选手', says: ['zuo_talk', '再加下去，该叫我蛋花汤了'] },
    { id: 8, side: 'right', betters: 'you', tips: '拖动鸡蛋给饭团选手', says: ['you_talk', '四个蛋，我快孵出来了'] },
    { id: 100, extra: true, tips: '拖动公鸡到母鸡', says: ['caipan_talk', '一见面就下蛋，真给面子'] },
  ],
  game: { chang: picture(backdrop('stage')) },
  left: {
    zuo: figure(fighter('draw:cupNoodles', 'red'), { at: [-235, -335], scale: 0.86, size: [240, 610] }),
    paomian: looks(120, [-315, -285], 'kettle', 'soup', 'hotpot'),
    langgan_left: crowd(-227, ['cat-face', 'dog-face', 'pig-face', 'fox']),
  },
  right: {
    you: figure(fighter('rice-ball', 'blue'), { at: [235, -335], scale: 0.86, size: [240, 610] }),
    fantuan: looks(120, [318, -285], 'rice', 'icon:curry-rice', 'icon:bento-box'),
    langgan_right: crowd(227, ['bear', 'monkey-face', 'mouse-face', 'panda']),
  },
  ends: {
    win_left: { zuo1: figure(fighter('draw:cupNoodles', 'red', true), { at: [-235, -430], scale: 0.98 }) },
    win_right: { you1: figure(fighter('rice-ball', 'blue', true), { at: [235, -430], scale: 0.98 }) },
    few_left: {
      zuo2: figure(fighter('draw:cupNoodles', 'red'), { at: [-235, -430], scale: 0.98, starts: 'lei' }),
    },
    few_right: { you2: figure(fighter('rice-ball', 'blue'), { at: [235, -430], scale: 0.98, starts: 'lei' }) },
    fail_left: {
      zuo0: group(
        { dan: picture('icon:egg', { size: 330 }), lian0: picture('sadFace', { size: 130 }) },
        { at: [-187, -150] },
      ),
    },
    fail_right: {
      you0: group(
        {
          dan1: picture('icon:rice-ball', { size: 330, angle: 140 }),
          lian1: picture('sadFace', { size: 130, angle: 140 }),
        },
        { at: [187, -200] },
      ),
    },
  },
  boxes: {
    caipan: figure(
      person('boy', {
        mood: 'hungry',
        slots: {
          shao: { icon: 'spoon', at: 'handRight', size: 100 },
        },
        acts: { animation: { motion: 'idle', mood: 'hungry' }, eat: { motion: 'eat', mood: 'joy' } },
      }),
      { at: [0, -320], scale: 0.95 },
    ),
    muji: carried('chicken', { stands: [62, -458], size: 66 }),
    gongji: carried('icon:rooster', { at: [-62, -405], size: 100 }),
    wan: group(
      {
        wan1: picture('hotpot', { size: 330 }),
        mian1: picture('cupNoodles', { at: [-75, 95], size: 130, angle: 20 }),
        fan1: picture('icon:rice-ball', { at: [70, 85], size: 130, angle: -12 }),
      },
      { at: [0, -330], hidden },
    ),
  },
});
