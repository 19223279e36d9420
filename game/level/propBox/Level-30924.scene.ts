// A gatekeeper smells what people are full of: morning, overtime, pride. The real demon asks her to smell herself.

import { person } from '../../../art/index.ts';
import { backdrop, picture } from '../../../workshop/kit/index.ts';
import { guestsScene } from './guests.scene.ts';

const inHand = (icon: string, size = 110) => ({ icon, at: 'handRight', size }) as const;

export default guestsScene({
  id: 30924,
  name: '谁身上有魔气',
  title: '消掉八个人身上的气',
  loses: { at: 1, back: 'mistake', seconds: 180 },
  levelType: '动脑',
  place: picture(backdrop('heaven')),
  host: person('scholar', {
    wears: 'scholar',
    color: 'sky',
    mood: 'bored',
    slots: { duster: { icon: 'draw:featherDuster', at: 'handRight', size: 150 } },
    acts: {
      while: { motion: 'nod', mood: 'happy' },
      at_win2: { motion: 'shake', mood: 'shocked' },
      at_win3: { motion: 'cry', mood: 'cry' },
    },
  }),
  voices: { host: 'man', guests: 'man' },
  guests: [
    {
      who: person('clerk', { hair: 'messy', mood: 'angry' }),
      asks: '别跟我说话，我刚醒',
      gets: ['icon:hot-beverage', '咖啡'],
      tips: '有起床气的，拖动咖啡给他',
      says: '早呀，今天天气真好',
      act: { motion: 'drink', mood: 'joy' },
      has: inHand('hot-beverage'),
    },
    {
      who: person('woman', { wears: 'suit', mood: 'evil', slots: { bags: { look: 'eyeBags' } } }),
      asks: '加班八天了，看谁都欠我钱',
      gets: ['exerciseBook', '假条'],
      tips: '有怨气的，拖动假条给她',
      says: '批了？我去海边了，别找我',
      act: { motion: 'jump', mood: 'joy' },
      has: inHand('draw:exerciseBook'),
    },
    {
      who: person('father', { mood: 'cry' }),
      asks: '我不排队，我要第一个',
      gets: ['icon:lollipop', '棒棒糖'],
      tips: '有孩子气的，拖动棒棒糖给他',
      says: '草莓味的，那我再等等',
      act: { motion: 'eat', mood: 'love' },
      has: inHand('lollipop'),
    },
    {
      who: person('boss', { mood: 'worried' }),
      asks: '过个门还要五毛？太贵了',
      gets: ['icon:ticket', '优惠券'],
      tips: '小气的，拖动优惠券给他',
      says: '省了一毛，今天赚大了',
      act: { motion: 'happy', mood: 'smug' },
      has: inHand('ticket'),
    },
    {
      who: person('man', { wears: 'casual', color: 'green', mood: 'dizzy' }),
      asks: '我没醉，你家门咋有三个',
      gets: ['soup', '醒酒汤'],
      tips: '有酒气的，拖动醒酒汤给他',
      says: '哦，就一个门，刚才那俩呢',
      act: { motion: 'drink', mood: 'shocked' },
      has: inHand('draw:soup'),
    },
    {
      who: person('beauty', { mood: 'smug', slots: { glasses: { look: 'sunglasses' } } }),
      asks: '你知道我是谁吗',
      gets: ['mirror', '镜子'],
      tips: '傲气的，拖动镜子给她',
      says: '原来不知道的，是我自己',
      act: { motion: 'lookAround', mood: 'shy' },
      has: inHand('draw:mirror'),
    },
    {
      who: person('athlete', { mood: 'sad' }),
      asks: '跑不动了，我是不是漏气了',
      gets: ['icon:balloon', '气球'],
      tips: '泄气的，拖动气球给他',
      says: '吸一口，我声音咋变细了',
      act: { motion: 'jump', mood: 'joy' },
      has: { icon: 'balloon', at: 'handLeft', size: 170 },
    },
    {
      who: person('devil', { mood: 'smug' }),
      asks: '我一点气没有，不信你闻',
      gets: ['elixir', '仙丹'],
      tips: '头上长角的，拖动仙丹给他',
      says: '嗝，原来是三百年没消化',
      act: { motion: 'eat', mood: 'happy' },
    },
  ],
  trap: {
    gets: ['icon:firecracker', '爆竹'],
    says: '谁拿这个吓我，我跟你没完',
    errorTips: '您已游戏失败，不能拖动爆竹给排队的人',
  },
  lines: {
    start: ['host', '南天门安检，身上带气的先消气'],
    late: ['host', '天都黑了，队还没动'],
    lose: ['host', '完了，这下全有火气了'],
    win: ['host', '都干净了，一点气味没有'],
    win2: ['guest', '那你呢，守门八百年没放假'],
    win3: ['host', '我有怨气，给我也来张假条'],
  },
  vain: { guest: '这个消不了我的气', host: '我没气，我是闻气的' },
});
