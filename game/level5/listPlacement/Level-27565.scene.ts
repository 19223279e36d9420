// Eight people wait for a wise old man, who never prescribes medicine. The last one saw a queue and joined it.

import { person } from '../../../art/index.ts';
import { backdrop, picture } from '../../../workshop/kit/index.ts';
import { guestsScene } from '../../level/propBox/guests.scene.ts';

const inHand = (icon: string, size = 110) => ({ icon, at: 'handRight', size }) as const;

export default guestsScene({
  id: 27565,
  name: '八个人等着呢',
  title: '给八个人开对方子',
  loses: { at: 1, back: 'step' },
  levelType: '暖心',
  place: picture(backdrop('ancientStreet')),
  host: person('oldMan', {
    hairColor: 'white',
    wears: 'robe',
    color: 'green',
    mood: 'happy',
    slots: { beard: { look: 'longBeard' } },
    acts: {
      while: { motion: 'nod', mood: 'smug' },
      at_win: { motion: 'think', mood: 'neutral' },
      at_win3: { motion: 'still', mood: 'shocked' },
    },
  }),
  voices: { host: 'oldMan', guests: 'man' },
  guests: [
    {
      who: person('man', { hair: 'messy', wears: 'pyjamas', mood: 'sleepy' }),
      asks: '先生，我三天没睡着了',
      gets: ['icon:blue-book', '数学书'],
      tips: '睡不着的，拖动数学书给他',
      says: '设这个月亮为X，呼',
      act: { motion: 'still', mood: 'asleep' },
      has: inHand('blue-book'),
    },
    {
      who: person('woman', { hair: 'bun', wears: 'modern', mood: 'angry' }),
      asks: '我一回家就想发火，压不住',
      gets: ['carpet', '脏地毯'],
      tips: '想发火的，拖动脏地毯给她',
      says: '打完了，地毯干净了，我也干净了',
      act: { motion: 'hit', mood: 'joy' },
      has: { icon: 'draw:carpet', at: 'handRight', size: 140 },
    },
    {
      who: person('boy', { mood: 'scared' }),
      asks: '我怕黑，床底下有东西',
      gets: ['cat', '一只猫'],
      tips: '怕黑的，拖动猫给他',
      says: '现在是床底下的怕我了',
      has: inHand('cat', 140),
    },
    {
      who: person('oldWoman', { mood: 'sad' }),
      asks: '孩子们忙，半年没来电话',
      gets: ['router', '断网器'],
      tips: '等电话的，拖动断网器给她',
      says: '网一断，全家都来了，还带了菜',
      has: { icon: 'draw:router', at: 'handRight', size: 120 },
    },
    {
      who: person('clerk', { mood: 'bored' }),
      asks: '我脖子硬，只会往下看',
      gets: ['icon:kite', '风筝'],
      tips: '脖子硬的，拖动风筝给他',
      says: '天上还有云呢，什么时候装的',
      act: { motion: 'lookAround', mood: 'joy' },
      has: inHand('kite', 160),
    },
    {
      who: person('girl', { hair: 'twinTails', mood: 'cry' }),
      asks: '他们说我走路像鸭子',
      gets: ['icon:duck', '小鸭子'],
      tips: '像鸭子的，拖动小鸭子给她',
      says: '它跟着我走，说我走得最好看',
      has: inHand('duck', 120),
    },
    {
      who: person('boss', { mood: 'smug' }),
      asks: '我啥都有了，就是不高兴',
      gets: ['icon:candy', '一颗糖'],
      tips: '不高兴的，拖动糖给他',
      says: '就一颗呀，真甜，上次吃是六岁',
      act: { motion: 'eat', mood: 'love' },
      has: inHand('candy', 90),
    },
    {
      who: person('man', { wears: 'hoodie', color: 'orange', mood: 'neutral' }),
      asks: '我没病，我看人多就排了',
      gets: ['chair', '小板凳'],
      tips: '跟着排队的，拖动小板凳给他',
      says: '坐着排，舒服，下一个队在哪',
      has: { icon: 'draw:chair', at: 'handRight', size: 130 },
    },
  ],
  trap: {
    gets: ['banknotes', '一叠钱'],
    says: '好了好了，全好了，还有吗',
    errorTips: '您已游戏失败，不能拖动一叠钱给病人',
  },
  lines: {
    start: ['host', '下一位，八个人等着呢'],
    lose: ['host', '队伍排到河对岸去了'],
    win: ['host', '都走了，怎么我有点腰疼'],
    win2: ['guest', '先生，您这病我见过'],
    win3: ['guest', '坐久了，出去排个队就好'],
  },
  vain: { guest: '这个不对症', host: '我没病，我只有年纪' },
});
