// A robber rules the road, and whoever wants to pass must answer in rhyme, and not lie. They do, and all come back: it leads nowhere.
// Now he has to answer in rhyme, and is taken at his word.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, hearts, picture } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT } from './replyDuel.scene.ts';

/**
 * The level class plays these by name: shuohua and haipa through its acts table, zou when a
 * visitor passes, shengqi when they all come back. A key renamed here has to be renamed there too.
 * The at_ keys follow the names of lines instead: there is at_win and at_win3 but no at_win2,
 * since win2 is said by the robber, who has his own act for it.
 */
const ACTS = {
  shuohua: 'talk',
  haipa: { motion: 'scared', mood: 'scared' },
  zou: 'walk',
  shengqi: { motion: 'argue', mood: 'angry' },
  at_win: { motion: 'argue', mood: 'angry' },
  at_win3: { motion: 'happy', mood: 'joy' },
} as const;
/** The first one stands before him, and the others so far apart that everybody's thing is seen to be his own. */
const waits = (place: number, size = 1) => ({ at: [70 + 200 * place, -435], scale: [-size, size] }) as const;
/**
 * Spread into each of the visitors, so that they differ in looks and in the thing they hold, not
 * in how they move. The name daiji has to match the idle in the acts of the level class.
 */
const idle = { idle: 'daiji', acts: ACTS } as const;

/** Rhymes please him, and his sword sinks. */
const pleased = Object.fromEntries(
  [1, 2, 3, 4, 5, 6, 7].map(step => [`at_${step}01_1`, { motion: 'talk', mood: 'happy' } as const]),
);
/**
 * Built once and placed twice, in the view and in the game. The level class calls fangxing for a
 * right reply, one nod of a second without a loop, and gongji for a wrong one, after which it puts
 * him back to daiji itself. The keys in pleased are made of the step and its first reply, so step
 * 3 gives at_301_1; a right reply moved to another place would no longer cheer him.
 */
const robber = person('beggar', {
  idle: 'daiji',
  wears: 'burglar',
  mood: 'smug',
  slots: {
    patch: { look: 'eyepatch' },
    dirt: { look: 'tattoo' },
    knife: { icon: 'draw:sword', at: 'handRight', size: 160, turn: -40 },
  },
  acts: {
    shuohua: { motion: 'shout', mood: 'angry' },
    fangxing: { motion: 'nod', mood: 'happy', seconds: 1, loop: false },
    gongji: { motion: 'attack', mood: 'angry' },
    wan: { motion: 'shake', mood: 'worried' },
    at_win2: { motion: 'shake', mood: 'worried' },
    at_win3: { motion: 'shake', mood: 'shocked' },
    ...pleased,
  },
});

/**
 * The first reply of each step is the right one: it rhymes with the question and fits the thing in
 * the visitor's hand. The second rhymes but doesn't fit, the third fits but doesn't rhyme. At
 * 手里一把刀 the scholar v2 holds a book: 去赶考 does both, 去砍草 needs a blade, 去考试 misses the rhyme. Steps
 * and visitors pair up by order, so move them together. The level class has seven places for the
 * return, and an eighth visitor would find none and fail. One mistake loses, and a revive goes
 * back to the step it was made in.
 */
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
    boy_talk: { ...leftTalk(160), mood: 'angry', who: 'boy' },
    ta_talk: { at: [185, 150], tail: 'right', who: 'anybody' },
    all_talk: { at: [110, 175], who: 'v1', mood: 'angry' },
  },
  asks: 'boy_talk',
  replies: 'ta_talk',
  lines: {
    start: ['boy_talk', '此路我说了算，答话得押韵'],
    start2: ['boy_talk', '韵对了，手里的东西也得对'],
    lose: ['boy_talk', '话没对上，人先押下'],
    win: ['all_talk', '前头路断了，你看咋办'],
    win2: ['boy_talk', '还能咋办，回家吃饭'],
    win3: ['all_talk', '押上了，走，去你家'],
  },
  steps: [
    {
      asks: '此路是我开',
      replies: [
        ['买白菜', '我去买白菜', '好诗好诗，过去吧'],
        ['扛麻袋', '我去扛麻袋', '你提的是篮子'],
        ['买豆腐', '我去买豆腐', '这也叫押韵'],
      ],
    },
    {
      asks: '手里一把刀',
      replies: [
        ['去赶考', '进京去赶考', '过去吧，我考八回都没中'],
        ['去砍草', '上山去砍草', '拿本书砍呀'],
        ['去考试', '进京去考试', '考试，不及格'],
      ],
    },
    {
      asks: '不许往前走',
      replies: [
        ['遛小狗', '我来遛小狗', '狗都比你押韵，过'],
        ['卖老酒', '我来卖老酒', '你才几岁'],
        ['遛宠物', '我来遛宠物', '宠物不押韵'],
      ],
    },
    {
      asks: '我是山大王',
      replies: [
        ['煮鸡汤', '回家煮鸡汤', '过，咦，前头谁在喊'],
        ['上学堂', '我要上学堂', '背着锅上学呀'],
        ['煮米粥', '回家煮米粥', '粥糊了，韵也糊了'],
      ],
    },
    {
      asks: '我最爱打架',
      replies: [
        ['喂奶娃', '我赶着喂娃', '别让孩子等，过'],
        ['卖西瓜', '我赶着卖瓜', '瓜呢，你拿的是奶瓶'],
        ['喂孩子', '我赶着喂孩子', '孩子饿了，韵也饿了'],
      ],
    },
    {
      asks: '过路先给钱',
      replies: [
        ['欠一年', '先欠上一年', '押得真好，利息免了'],
        ['没有钱', '我真没有钱', '那你手里金光闪闪的是啥'],
        ['下回给', '下回一起给', '下回，先学押韵'],
      ],
    },
    {
      asks: '我数到十五',
      replies: [
        ['种红薯', '我去种红薯', '种好了给我留俩'],
        ['打老虎', '我去打老虎', '老虎见了锄头，得笑死'],
        ['种地瓜', '我去种地瓜', '地瓜，差一点点'],
      ],
    },
  ],
  game: {
    forest: picture(backdrop('forest')),
    visitors: group({
      v1: figure(
        person('oldWoman', { ...idle, slots: { basket: { icon: 'basket', at: 'handRight', size: 110 } } }),
        waits(0),
      ),
      v2: figure(
        person('scholar', { ...idle, slots: { book: { icon: 'blue-book', at: 'handRight', size: 90 } } }),
        waits(1),
      ),
      v3: figure(
        person('girl', { ...idle, slots: { gou: { icon: 'dog', at: 'handRight', size: 100 } } }),
        waits(2, 1.2),
      ),
      v4: figure(
        person('chef', { ...idle, slots: { guo: { icon: 'draw:pot', at: 'handRight', size: 120 } } }),
        waits(3),
      ),
      v5: figure(
        person('mother', { ...idle, slots: { nai: { icon: 'baby-bottle', at: 'handRight', size: 90 } } }),
        waits(4),
      ),
      v6: figure(
        person('boss', { ...idle, slots: { jin: { icon: 'draw:ingot', at: 'handRight', size: 90 } } }),
        waits(5),
      ),
      v7: figure(
        person('farmer', { ...idle, slots: { hoe: { icon: 'draw:hoe', at: 'handRight', size: 190 } } }),
        waits(6),
      ),
    }),
    boy: figure(robber, ON_LEFT),
    hearts: hearts(1),
  },
});
