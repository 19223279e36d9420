// A landlord looks for a wife, and no girl in the village wants to be one. He takes the one under the veil. It's his mother.

import { person } from '../../../art/index.ts';
import { backdrop, picture } from '../../../workshop/kit/index.ts';
import { guestsScene } from './guests.scene.ts';

const inHand = (icon: string, size = 110) => ({ icon, at: 'handRight', size }) as const;

export default guestsScene({
  id: 29902,
  name: '地主来挑媳妇',
  title: '让地主一个都看不上',
  loses: { at: 1, back: 'mistake', seconds: 180 },
  levelType: '搞笑',
  place: picture(backdrop('village')),
  host: person('boss', {
    wears: 'scholar',
    color: 'gold',
    mood: 'smug',
    slots: { abacus: { icon: 'abacus', at: 'handRight', size: 130 } },
    acts: {
      animation: { motion: 'lookAround', mood: 'smug' },
      while: { motion: 'scared', mood: 'disgusted' },
      at_win: { motion: 'still', mood: 'shocked' },
      at_win3: { motion: 'run', mood: 'cry' },
    },
  }),
  voices: { host: 'man', guests: 'girl' },
  guests: [
    {
      who: person('woman', { wears: 'scholar', color: 'pink', hair: 'braid', mood: 'worried' }),
      asks: '他说我嘴甜，咋办',
      gets: ['icon:garlic', '大蒜'],
      tips: '嘴甜的，拖动大蒜给她',
      says: '老爷，您凑近点，哈',
      act: { motion: 'shout', mood: 'happy' },
      has: inHand('garlic', 90),
    },
    {
      who: person('woman', { wears: 'scholar', color: 'teal', hair: 'bun', mood: 'worried' }),
      asks: '他说我手巧，会绣花',
      gets: ['icon:hammer', '铁锤'],
      tips: '手巧的，拖动铁锤给她',
      says: '我绣的花，都在铁上',
      act: { motion: 'attack', mood: 'smug' },
      has: inHand('hammer', 130),
    },
    {
      who: person('woman', { wears: 'scholar', color: 'purple', hair: 'long', mood: 'worried' }),
      asks: '他说我文静，不爱出声',
      gets: ['icon:postal-horn', '喇叭'],
      tips: '文静的，拖动喇叭给她',
      says: '滴滴答答，老爷，这是开场',
      act: { motion: 'shout', mood: 'joy' },
      has: inHand('postal-horn', 130),
    },
    {
      who: person('woman', { wears: 'scholar', color: 'orange', hair: 'ponytail', mood: 'worried' }),
      asks: '他说我吃得少，省粮食',
      gets: ['roastChicken', '三只烧鸡'],
      tips: '吃得少的，拖动三只烧鸡给她',
      says: '开胃菜不错，饭呢',
      act: { motion: 'eat', mood: 'love' },
      has: inHand('draw:roastChicken', 150),
    },
    {
      who: person('woman', { wears: 'scholar', color: 'sky', hair: 'short', mood: 'scared' }),
      asks: '他说我胆子小，好管',
      gets: ['icon:snake', '蛇'],
      tips: '胆子小的，拖动蛇给她',
      says: '小花，跟老爷打个招呼',
      act: { motion: 'happy', mood: 'joy' },
      has: inHand('snake', 130),
    },
    {
      who: person('woman', { wears: 'scholar', color: 'red', hair: 'twinTails', mood: 'worried' }),
      asks: '他说我走路轻，不费鞋',
      gets: ['boulder', '大石头'],
      tips: '走路轻的，拖动大石头给她',
      says: '我每天抱着它跑三圈',
      act: { motion: 'stomp', mood: 'smug' },
      has: { icon: 'draw:boulder', at: 'chest', size: 150 },
    },
    {
      who: person('woman', {
        wears: 'scholar',
        color: 'green',
        hair: 'short',
        mood: 'worried',
        slots: { glasses: { look: 'glasses' } },
      }),
      asks: '他说我不识数，好糊弄',
      gets: ['icon:ledger', '账本'],
      tips: '不识数的，拖动账本给她',
      says: '您欠全村三百石，利息另算',
      act: { motion: 'point', mood: 'smug' },
      has: inHand('ledger'),
    },
    {
      who: person('oldWoman', {
        wears: 'palace',
        color: 'red',
        mood: 'angry',
        slots: { before_8: { look: 'redVeil' } },
      }),
      asks: '盖头底下是谁，他非要看',
      gets: ['stick', '秤杆'],
      tips: '盖着盖头的，拖动秤杆给她',
      says: '儿啊，娘跟你说过几回了',
      act: { motion: 'handsOnHips', mood: 'angry' },
    },
  ],
  trap: {
    gets: ['makeup', '胭脂'],
    says: '坏了，我变好看了',
    errorTips: '您已游戏失败，不能拖动胭脂给女孩',
  },
  lines: {
    start: ['host', '本老爷挑媳妇，都站出来'],
    late: ['host', '天都黑了，不挑了'],
    lose: ['host', '就她了，轿子抬过来'],
    win: ['host', '娘，你咋在这儿'],
    win2: ['guest', '回家，先学会自己洗袜子'],
    win3: ['host', '娘，轻点，耳朵要掉了'],
  },
  vain: { guest: '他看了更喜欢了，换一个', host: '给我干嘛，我是来挑人的' },
});
