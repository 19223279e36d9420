// New Year, and uncle pays for every performance. Eight children perform. The ninth is his mother's idea.

import { person } from '../../../art/index.ts';
import { backdrop, picture } from '../../../workshop/kit/index.ts';
import { guestsScene } from './guests.scene.ts';

const inHand = (icon: string, size = 110) => ({ icon, at: 'handRight', size }) as const;

export default guestsScene({
  id: 30183,
  name: '舅舅红包拿来',
  title: '帮八个孩子演到红包',
  levelType: '搞笑',
  place: picture(backdrop('livingRoom', 'festive')),
  host: person('father', {
    wears: 'suit',
    color: 'wine',
    mood: 'smug',
    slots: { money: { icon: 'red-envelope', at: 'handRight', size: 100 } },
    acts: {
      while: { motion: 'coverEars', mood: 'shocked' },
      at_win: { motion: 'wipe', mood: 'happy' },
      at_win3: { motion: 'dance', mood: 'cry' },
    },
  }),
  voices: { host: 'man', guests: 'boy' },
  guests: [
    {
      who: person('boy', { color: 'red', mood: 'happy' }),
      asks: '我给舅舅磕个响头',
      gets: ['basin', '铁盆'],
      tips: '要磕响头的，拖动铁盆给他',
      says: '咣！够响不，楼下都听见了',
      act: { motion: 'bow', mood: 'happy' },
      has: { icon: 'draw:basin', at: 'feet', size: 130 },
    },
    {
      who: person('girl', { color: 'purple', mood: 'shy' }),
      asks: '我会唱歌，就是声音小',
      gets: ['icon:microphone', '话筒'],
      tips: '声音小的，拖动话筒给她',
      says: '啊啊啊，舅舅，这才是前奏',
      act: { motion: 'shout', mood: 'joy' },
      has: inHand('microphone', 90),
    },
    {
      who: person('boy', { color: 'teal', hair: 'messy', mood: 'smug' }),
      asks: '我会变魔术，道具忘带了',
      gets: ['icon:top-hat', '礼帽'],
      tips: '变魔术的，拖动礼帽给他',
      says: '变！舅舅，你钱包去哪了',
      act: { motion: 'wave', mood: 'smug' },
      has: inHand('top-hat'),
    },
    {
      who: person('girl', { color: 'orange', hair: 'bun', mood: 'happy' }),
      asks: '我会打鼓，有啥能敲的',
      gets: ['pot', '炒锅'],
      tips: '打鼓的，拖动炒锅给她',
      says: '咚咚咚，锅漏了，鼓没事',
      act: { motion: 'clap', mood: 'joy' },
      has: inHand('draw:pot', 130),
    },
    {
      who: person('schoolboy', { mood: 'worried' }),
      asks: '我会背唐诗，能看一眼不',
      gets: ['icon:open-book', '唐诗'],
      tips: '背诗的，拖动唐诗给他',
      says: '床前明月光，翻页，疑是地上霜',
      act: { motion: 'nod', mood: 'happy' },
      has: inHand('open-book'),
    },
    {
      who: person('girl', { color: 'red', hair: 'ponytail', mood: 'smug' }),
      asks: '我跳舞，跟奶奶学的',
      gets: ['icon:folding-hand-fan', '扇子'],
      tips: '跳舞的，拖动扇子给她',
      says: '左三圈右三圈，奶奶让我收钱',
      act: { motion: 'dance', mood: 'joy' },
      has: inHand('folding-hand-fan', 130),
    },
    {
      who: person('boy', { color: 'green', hair: 'short', mood: 'neutral' }),
      asks: '我写毛笔字，包您满意',
      gets: ['writingBrush', '毛笔'],
      tips: '写字的，拖动毛笔给他',
      says: '写好了，一个字，给',
      act: { motion: 'write', mood: 'smug' },
      has: inHand('draw:writingBrush', 90),
    },
    {
      who: person('girl', { color: 'yellow', hair: 'twinTails', mood: 'bored' }),
      asks: '我啥也不会，我就会哭',
      gets: ['icon:onion', '洋葱'],
      tips: '会哭的，拖动洋葱给她',
      says: '哇，舅舅不给红包，哇',
      act: { motion: 'cry', mood: 'cry' },
      has: inHand('onion', 90),
    },
  ],
  trap: {
    gets: ['firecrackers', '鞭炮'],
    warns: '鞭炮别在屋里放，房子是租的',
    says: '放了放了，快捂耳朵',
    errorTips: '您已游戏失败，不能拖动鞭炮给孩子',
  },
  lines: {
    start: ['host', '想要红包，一人演一个节目'],
    lose: ['host', '都出去，红包也炸没了'],
    win: ['host', '发完了，兜比脸还干净'],
    win2: ['guest', '舅舅，姥姥也给你包了一个'],
    win3: ['host', '妈，我都四十了，还得演呀'],
  },
  vain: { guest: '这个我不会演', host: '别给我，演员不是我' },
});
