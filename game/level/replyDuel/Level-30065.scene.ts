// The door is stuck, and everybody in front of it knows better. The key has been in the handbag all the time, and the flat is one floor higher.

import { drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { BETWEEN, leftTalk, ON_LEFT, PAIR, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 30065,
  name: '门打不开急死人',
  title: '说服开锁师傅别砸门',
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk('woman'), who: 'nv' },
    shi_talk: { ...rightTalk('man'), who: 'shi' },
    ye_talk: { at: [0, 205], voice: 'oldMan', who: 'last' },
  },
  asks: 'shi_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['nv_talk', '门打不开，开锁师傅带了把锤子'],
    '10002': ['shi_talk', '开了，门也没了，收您两百'],
    '10003': ['ye_talk', '你们在我家干什么'],
    '10003_2': ['nv_talk', '大爷，我家，是不是在楼上'],
  },
  steps: [
    {
      asks: '我这锤子，一下就开',
      replies: [
        ['门比你贵', '这门比您那车贵，您砸哪个', '那，那我轻点，先敲敲'],
        ['砸吧', '砸吧砸吧', '好嘞，您站远点'],
        ['有别的吗', '有没有别的工具', '有，大锤子'],
      ],
    },
    {
      asks: '要不我从窗户爬进去',
      replies: [
        ['这是八楼', '这是八楼，您会飞吗', '不会，我妈也不会'],
        ['好主意', '好主意', '那您在下面接着我'],
        ['窗户也锁了', '窗户也锁了', '那我先砸窗户'],
      ],
    },
    {
      asks: '您证明一下，这是您家',
      replies: [
        ['看这地垫', '地垫脏成这样，不是我家我早嫌弃了', '有道理，自己家才不嫌'],
        ['我长得像', '我长得像住这儿的', '我也像'],
        ['你问邻居', '你问邻居去', '邻居说没见过您'],
      ],
    },
    {
      asks: '最后一招，咱俩一起撞',
      replies: [
        ['一二三', '一，二，三', '哎哟，门没事，我有事'],
        ['你撞', '你撞，我数数', '凭什么我撞'],
        ['我怕疼', '我怕疼', '门也怕'],
      ],
      deed: ['nv_talk', '等等，钥匙怎么在我包里'],
      tips: '上滑打开包，拖动钥匙到门',
    },
  ],
  game: {
    hall: picture(backdrop('room', 'evening')),
    men: area([200, 420], { at: [0, -20] }),
    kai: picture(drawProp('door', { open: 1 }), { stands: [0, -235], size: 230, hidden: true }),
    guan: picture('door', { stands: [0, -235], size: 210 }),
    nv: figure(
      person('woman', { wears: 'suit', color: 'plum', hair: 'bob', mood: 'worried', slots: STRUCK, acts: DUEL }),
      ON_LEFT,
    ),
    shi: figure(
      person('man', {
        wears: 'overalls',
        hair: 'short',
        slots: { ...STRUCK, chui: { icon: 'hammer', at: 'handLeft', size: 170 } },
        acts: DUEL,
      }),
      { at: [200, -465], scale: 1.05 },
    ),
    last: figure(
      person('oldMan', {
        wears: 'pyjamas',
        mood: 'shocked',
        acts: { animation1: { motion: 'talk', mood: 'shocked' } },
      }),
      BETWEEN,
    ),
    imgNode: group({
      yaoshi_box: carried('icon:key', { at: [-60, -330], size: 90, hidden: true }),
      bao_box: touched('icon:handbag', { at: [-70, -440], size: 120 }),
    }),
    hearts: hearts(3, [0, 395]),
  },
});
