// Seven times two people who look harmless, and one of them is a villain in disguise. No villain can resist an audience. Neither can the policeman.

import { dot, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { pairTestScene } from './pairTest.scene.ts';

const redButton = drawing(
  () =>
    rect(0, 60, 140, 60, '#5f6675', 12) +
    rect(6, 54, 128, 50, '#8a93a5', 12) +
    dot(70, 54, 46, '#b8202c') +
    dot(70, 44, 46, '#f2415a'),
  () => ({ x: 0, y: -4, width: 140, height: 126 }),
);
const plain = (motion: 'still' | 'think' | 'no' | 'wave' | 'coverEars' = 'still') =>
  ({ react: { motion, mood: 'neutral' } }) as const;
const wicked = (motion: 'bow' | 'point' | 'laugh' | 'push' | 'talk' | 'write' | 'wave') =>
  ({ react: { motion, mood: 'joy' } }) as const;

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
    talk2: { at: [0, 200], voice: 'woman' },
  },
  lines: {
    start: ['talk1', '七个反派混进了菜市场'],
    start2: ['talk1', '他们样样能装，就是爱演'],
    wrong: ['talk1', '抓错了，人家是来买葱的'],
    wrong_2: ['talk1', '放开他，他妈妈找来了'],
    wrong_3: ['talk1', '这位真是老实人，都吓哭了'],
    lose: ['talk1', '好人全在车上，反派在挥手'],
    lose2: ['talk1', '掉头，重新抓'],
    win: ['talk1', '七个反派，全部抓齐'],
    win2: ['talk2', '好，太精彩了，啪啪啪'],
    win3: ['talk1', '谢谢，谢谢，请坐'],
    win4: ['talk2', '等等，这句我听过'],
  },
  pairs: [
    {
      id: 1,
      asks: ['talk1', '给他俩鼓个掌，看谁飘'],
      test: ['icon:party-popper', '掌声'],
      left: [person('maid', { acts: plain('think') }), '扫个地也鼓掌，扫你脚了'],
      right: [person('farmer', { acts: wicked('bow') }), '谢谢，谢谢，请坐'],
      who: 'right',
      found: ['talk1', '卖菜的鞠什么躬，带走'],
    },
    {
      id: 2,
      asks: ['talk1', '红按钮，反派看见就手痒'],
      test: [redButton, '红按钮'],
      left: [person('nurse', { acts: wicked('push') }), '别拦我，就按一下，一下'],
      right: [person('oldWoman', { acts: plain('think') }), '这是去几楼的'],
      who: 'left',
      found: ['talk1', '按完了，是我的门铃'],
    },
    {
      id: 3,
      asks: ['talk1', '借他们一只猫抱抱'],
      test: ['icon:cat', '猫'],
      left: [person('chef', { acts: plain('no') }), '拿开，毛掉汤里了'],
      right: [person('teacher', { acts: wicked('talk') }), '我等你很久了，坐'],
      who: 'right',
      found: ['talk1', '正常人摸猫，不转椅子'],
    },
    {
      id: 4,
      asks: ['talk1', '话筒递过去，谁话多抓谁'],
      test: ['icon:microphone', '话筒'],
      left: [person('schoolgirl', { acts: plain('wave') }), '喂喂，妈妈我看见你了'],
      right: [person('clerk', { acts: wicked('talk') }), '反正你们跑不掉，我说下计划'],
      who: 'right',
      found: ['talk1', '说了四十分钟，我都记下了'],
    },
    {
      id: 5,
      asks: ['talk1', '英雄的海报，看他们怎么办'],
      test: ['poster', '海报'],
      left: [person('oldMan', { acts: wicked('write') }), '谁给他画的胡子，反正不是我'],
      right: [person('boy', { acts: plain('wave') }), '能送我吗，我贴床头'],
      who: 'left',
      found: ['talk1', '笔还在您耳朵上夹着呢'],
    },
    {
      id: 6,
      asks: ['talk1', '讲个冷笑话，听他们怎么笑'],
      test: ['icon:open-book', '笑话书'],
      left: [person('woman', { acts: wicked('laugh') }), '哈，哈哈，哈哈哈哈哈'],
      right: [person('worker', { acts: plain('think') }), '没听懂，能再讲一遍吗'],
      who: 'left',
      found: ['talk1', '笑得都打雷了，就是你'],
    },
    {
      id: 7,
      asks: ['talk1', '最后一样，黑披风'],
      test: ['cloak', '黑披风'],
      left: [person('mother', { acts: plain('think') }), '料子不错，能改两条裤子'],
      right: [person('doctor', { acts: wicked('wave') }), '唰，我消失了，你看不见我'],
      who: 'right',
      found: ['talk1', '看得见，你在柱子后面'],
    },
  ],
  game: {
    market: picture(backdrop('street')),
    tan: picture('stall', { stands: [0, -225], size: 330 }),
    mainSk: figure(policeman, { at: [0, -330], scale: 0.74 }),
  },
});
