// A robber rules the road, and whoever wants to pass must answer in rhyme. They do, and all come back: it leads nowhere.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, hearts, picture } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, rightTalk } from './replyDuel.scene.ts';

const ACTS = {
  shuohua: 'talk',
  haipa: { motion: 'scared', mood: 'scared', seconds: 1, loop: false },
  zou: 'walk',
  shengqi: { motion: 'argue', mood: 'angry' },
} as const;
/** The first one stands before him, and the others close together down the road. */
const waits = (place: number, size = 1) =>
  ({ at: [place === 0 ? 70 : 140 + 88 * place, -435 - 8 * place], scale: [-size, size] }) as const;
const idle = { idle: 'daiji', acts: ACTS } as const;

/** Rhymes please him, and his sword sinks. */
const pleased = Object.fromEntries(
  [1, 2, 3, 4, 5, 6, 7].map(step => [`at_${step}01_1`, { motion: 'talk', mood: 'happy' } as const]),
);
const robber = person('beggar', {
  idle: 'daiji',
  wears: 'burglar',
  mood: 'smug',
  slots: {
    patch: { look: 'eyepatch' },
    dirt: { look: 'tattoo' },
    knife: { icon: 'draw:sword', at: 'handRight', size: 210 },
  },
  acts: {
    shuohua: { motion: 'shout', mood: 'angry' },
    fangxing: { motion: 'nod', mood: 'happy', seconds: 1, loop: false },
    gongji: { motion: 'attack', mood: 'angry' },
    wan: { motion: 'scared', mood: 'worried' },
    at_10003_2: { motion: 'scared', mood: 'shocked' },
    ...pleased,
  },
});

export default conversation({
  id: 30635,
  name: '此路我说了算',
  title: '答话押上韵才能过',
  loses: { at: 1, back: 'step', offer: '复活到错误的问题' },
  levelType: '搞笑',
  view: {
    at: [0, -75],
    width: 750,
    of: {
      forest0: picture(backdrop('forest')),
      boy0: figure(robber, { at: [-215, -465], scale: 1.06 }),
      chef0: figure(person('chef', { mood: 'worried' }), { at: [285, -440], scale: 0.95 }),
      scholar0: figure(person('scholar', { mood: 'worried' }), { at: [165, -440], scale: 0.95 }),
      old0: figure(person('oldWoman', { mood: 'smug' }), { at: [40, -465] }),
    },
  },
  bubbles: {
    boy_talk: { ...leftTalk('man', 160), mood: 'angry', who: 'boy' },
    she_talk: { ...rightTalk('woman'), who: 'visitors' },
    he_talk: { ...rightTalk('man'), who: 'visitors' },
    kid_talk: { ...rightTalk('girl', 85), who: 'visitors' },
    all_talk: { at: [110, 175], voice: 'oldWoman', mood: 'angry' },
  },
  asks: 'boy_talk',
  replies: 'she_talk',
  lines: {
    '10001': ['boy_talk', '此路我说了算，答话得押韵'],
    '10002': ['boy_talk', '韵没押上，人先押下'],
    '10003': ['all_talk', '前头路断了，你看咋办'],
    '10003_2': ['boy_talk', '完了，这句我押不上'],
  },
  steps: [
    {
      asks: '此路是我开',
      replies: [
        ['买白菜', '我去买白菜', '好诗好诗，过去吧'],
        ['买开水', '我去买开水'],
        ['买豆腐', '我去买豆腐'],
      ],
    },
    {
      asks: '手里一把刀',
      speaks: 'he_talk',
      replies: [
        ['去赶考', '进京去赶考', '有文化，过'],
        ['去考试', '进京去考试'],
        ['去念书', '进京去念书'],
      ],
    },
    {
      asks: '不许往前走',
      speaks: 'kid_talk',
      replies: [
        ['遛小狗', '我来遛小狗', '狗呢，算了，过'],
        ['遛小猫', '我来遛小猫'],
        ['走亲戚', '我来走亲戚'],
      ],
    },
    {
      asks: '我是山大王',
      speaks: 'he_talk',
      replies: [
        ['喝鸡汤', '回家喝鸡汤', '过，咦，前头谁在喊'],
        ['喝米粥', '回家喝米粥'],
        ['喝口水', '回家喝口水'],
      ],
    },
    {
      asks: '我最爱打架',
      replies: [
        ['去接娃', '我赶着接娃', '别让孩子等，过'],
        ['接孩子', '我赶着接孩子'],
        ['接儿子', '我赶着接儿子'],
      ],
    },
    {
      asks: '过路先给钱',
      speaks: 'he_talk',
      replies: [
        ['欠一年', '先欠上一年', '行，给你记上了'],
        ['下回给', '下回一起给'],
        ['钱包空', '钱包空又空'],
      ],
    },
    {
      asks: '我数到十五',
      speaks: 'he_talk',
      replies: [
        ['种红薯', '我去种红薯', '种好了给我留俩'],
        ['种地瓜', '我去种地瓜'],
        ['种山药', '我去种山药'],
      ],
    },
  ],
  game: {
    forest: picture(backdrop('forest')),
    visitors: group({
      v1: figure(
        person('oldWoman', { ...idle, slots: { basket: { icon: 'basket', at: 'handLeft', size: 110 } } }),
        waits(0),
      ),
      v2: figure(
        person('scholar', { ...idle, slots: { book: { icon: 'blue-book', at: 'handLeft', size: 90 } } }),
        waits(1),
      ),
      v3: figure(person('girl', idle), waits(2, 1.2)),
      v4: figure(person('chef', idle), waits(3)),
      v5: figure(person('mother', idle), waits(4)),
      v6: figure(person('boss', idle), waits(5)),
      v7: figure(
        person('farmer', { ...idle, slots: { hoe: { icon: 'draw:hoe', at: 'handLeft', size: 190 } } }),
        waits(6),
      ),
    }),
    boy: figure(robber, ON_LEFT),
    hearts: hearts(1),
  },
});
