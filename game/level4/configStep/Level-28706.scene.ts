// Seven times two who look alike, and one of them is a villain in
// disguise. No villain can resist an audience. Neither can the policeman.

import { dot, rect } from '../../../art/draw.ts';
import { drawing, person, type RoleName } from '../../../art/index.ts';
import { backdrop, cover, figure, group, picture } from '../../../workshop/kit/index.ts';
import { pairTestScene } from './pairTest.scene.ts';

const redButton = drawing(
  () =>
    rect(0, 60, 140, 60, '#5f6675', 12) +
    rect(6, 54, 128, 50, '#8a93a5', 12) +
    dot(70, 54, 46, '#b8202c') +
    dot(70, 44, 46, '#f2415a'),
  () => ({ x: 0, y: -4, width: 140, height: 126 }),
);
type Wicked = 'bow' | 'point' | 'laugh' | 'push' | 'talk' | 'write' | 'wave' | 'dance';
type Plain = 'still' | 'think' | 'no' | 'wave' | 'coverEars' | 'scared';
/** The villain enjoys himself. */
const two = (who: RoleName, is: Wicked, isnt: Plain) =>
  person(who, { acts: { is: { motion: is, mood: 'joy' }, isnt: { motion: isnt, mood: 'neutral' } } });

const policeman = person('policeman', {
  mood: 'neutral',
  acts: {
    animation: { motion: 'crossArms', mood: 'neutral' },
    at_win: { motion: 'handsOnHips', mood: 'joy' },
    at_win3: { motion: 'bow', mood: 'evil' },
    at_lose: { motion: 'still', mood: 'shocked' },
  },
});

export default pairTestScene({
  id: 28706,
  name: '识破反派伪装',
  title: '识破反派伪装',
  levelType: '真假',
  view: { at: [0, -130], width: 740 },
  pick: '抓',
  bubbles: {
    talk1: { at: [0, 90], voice: 'man' },
    talk2: { at: [225, 60], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['talk1', '七个反派混进了菜市场'],
    start2: ['talk1', '他们装谁像谁，就是爱演'],
    lose: ['talk1', '有个好人在车上，反派在挥手'],
    lose2: ['talk1', '我明天就去配眼镜'],
    win: ['talk1', '七个反派，全部抓齐'],
    win2: ['talk2', '好，太精彩了，啪啪啪'],
    win3: ['talk1', '谢谢，谢谢，请坐'],
    win4: ['talk2', '等等，这句我听过'],
  },
  wrong: ['我真是来买葱的', '妈，我被抓了，先别下面条', '我平时连红灯都不闯'],
  openers: {
    key: { by: 'carry', was: 'icon:key', at: [330, -290], size: 74, front: true, onto: 'chest', ends: 'chest' },
    cloth: { by: 'up', was: 'curtains', at: [204, -562], size: [100, 110], front: true },
  },
  pairs: [
    {
      id: 1,
      asks: ['talk1', '给他俩鼓个掌，看谁飘'],
      test: ['icon:party-popper', '掌声'],
      who: two('farmer', 'bow', 'scared'),
      is: '谢谢，谢谢，请坐',
      isnt: '卖个菜也鼓掌，吓我一跳',
      looks: '鞠躬的',
      found: ['talk1', '卖菜的鞠什么躬，带走'],
    },
    {
      id: 2,
      asks: ['talk1', '红按钮，反派看见就手痒'],
      test: [redButton, '红按钮'],
      who: two('nurse', 'push', 'think'),
      is: '别拦我，就按一下，一下',
      isnt: '这是去几楼的',
      looks: '手痒的',
      found: ['talk1', '按完了，是我的门铃'],
    },
    {
      id: 3,
      asks: ['talk1', '借他们一只猫抱抱'],
      test: ['icon:cat', '猫'],
      who: two('teacher', 'talk', 'no'),
      is: '我等你很久了，坐',
      isnt: '拿开，毛掉我教案上了',
      looks: '等很久的',
      found: ['talk1', '正常人抱猫，不这么说话'],
    },
    {
      id: 4,
      asks: ['talk1', '递个话筒，眼睛别眨'],
      test: ['icon:microphone', '话筒'],
      who: two('clerk', 'dance', 'wave'),
      briefly: true,
      is: '没有啊，我刚才一动没动',
      isnt: '喂喂，妈妈我上电视了',
      looks: '跳过舞的',
      found: ['talk1', '还没动，领带都甩后背了'],
    },
    {
      id: 5,
      asks: ['talk1', '英雄的海报在箱子里，谁有钥匙'],
      test: ['poster', '海报'],
      behind: 'key',
      opens: '拖动钥匙到箱子',
      who: two('oldMan', 'write', 'wave'),
      is: '谁给他画的胡子，反正不是我',
      isnt: '能送我吗，我贴床头',
      looks: '画胡子的',
      found: ['talk1', '笔还在您耳朵上夹着呢'],
    },
    {
      id: 6,
      asks: ['talk1', '讲个冷笑话，书在布帘后面'],
      test: ['icon:open-book', '笑话书'],
      behind: 'cloth',
      opens: '上滑布帘',
      who: two('worker', 'laugh', 'think'),
      is: '哈，哈哈，哈哈哈哈哈',
      isnt: '没听懂，能再讲一遍吗',
      looks: '大笑的',
      found: ['talk1', '笑得都打雷了，就是你'],
    },
    {
      id: 7,
      asks: ['talk1', '最后一招，把灯拉了'],
      test: ['lightSwitch', '电闸'],
      by: 'down',
      who: two('doctor', 'wave', 'scared'),
      is: '天黑了，终于轮到我出场了',
      isnt: '谁关的灯，我还缝着针呢',
      looks: '高兴的',
      found: ['talk1', '摸黑还摆造型，带走'],
    },
  ],
  game: {
    market: picture(backdrop('street')),
    tan: picture('stall', { stands: [0, -225], size: 330 }),
    before_win: group({ after_7: cover({ opacity: 130, hidden: true }) }),
    mainSk: figure(policeman, { at: [0, -330], scale: 0.74 }),
    after_win2: figure(
      person('oldWoman', {
        mood: 'happy',
        acts: { animation: { motion: 'clap', mood: 'joy' }, at_win4: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [225, -400], scale: 0.84, hidden: true },
    ),
    chest: picture('chest', { at: [102, -565], size: 92 }),
  },
});
