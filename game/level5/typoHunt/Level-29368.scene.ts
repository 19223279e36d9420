// A love letter of sixty years ago that she never could read. Its slips, put right, are where he waited for her.
// Half of them are good words that only the next sentence gives away. Three words have stood in a queue for sixty years.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, picture, standee } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const ending = {
  yard: picture(backdrop('village', 'evening')),
  wife: figure(
    person('oldWoman', {
      mood: 'smug',
      slots: { letter: { icon: 'love-letter', at: 'handRight', size: 100 } },
      acts: { animation: 'handsOnHips' },
    }),
    { at: [170, -480] },
  ),
  husband: figure(
    person('oldMan', {
      mood: 'shy',
      acts: { animation: 'still', at_end3: { motion: 'still', mood: 'shocked' } },
    }),
    { at: [-170, -480] },
  ),
};

export default typoHuntScene({
  id: 29368,
  name: '六十年前的情书',
  title: '改好爷爷的情书',
  levelType: '找茬',
  view: { at: [0, -125], width: 700, of: ending },
  text: [
    '亲爱的春花',
    '【令→今】年我十九，每天【早→晚】上睡不着，星星都数完了。全【城→村】才三十户，就你跟我借过锄头。',
    '我一开【门→口】就结巴，连【小→老】牛都替我着急，它二十岁了。我种了棵枣【对→树】，等你来摘。',
    '那天你在屋檐【上→下】躲雨，我远远看【贝→见】你，一点也【木→不】冷。三天没【借→见】你，饭都吃【得→不】香，就去【撒→散】步。',
    '《愿~但》《我~愿》《但~我》能天天陪着你。',
  ],
  says: [
    '今年，谁敢命令她',
    '晚上，大白天哪来的星星',
    '全村，城里可不止三十户',
    '开口，开了一天没出声',
    '老牛，比我还大一岁',
    '枣树，正对着她家种的',
    '屋檐下，檐上那个是猫',
    '看见你，像捡着宝贝',
    '不冷，回家烧了三天',
    '没见你，锄头都想你了',
    '吃不香，一顿才三碗',
    '散步，那晚她咋没来呢',
  ],

  wrong: ['这个字没错，前后句再念念', '这也没错，她当年就夸过', '不改了，我去村口接着等'],
  bubbles: {
    talkEnd: { at: [150, 60], who: 'wife', tail: 'right' },
    talkHe: { at: [-150, 60], who: 'husband' },
  },
  moves: [2, 1],
  helper: {
    who: [standee(animal('cow', { view: 'side' })), { at: [-205, -555], size: 190 }],
    way: 'right',
    under: ['haystack', { at: [-215, -590], size: 190 }],
  },
  lines: {
    start: ['', '六十年前写的，老伴说没看懂'],
    odd: ['', '最后一句，我写的时候牛撞了我'],
    helper: ['', '就是它，让它再撞回去'],
    part2: ['', '我，排到最后去'],
    not_102: ['', '中间还站着我呢，先挪我'],
    inOrder: ['', '但愿我，这仨字排队排了六十年'],
    end: ['talkEnd', '红圈我念了，那晚你等到几点'],
    end2: ['talkHe', '等到天亮，牛半夜就跑了'],
    end3: ['talkEnd', '怪不得，那晚来敲我门的是牛'],
  },
  messageAt: [-60, -470],
  element: { rose: picture('icon:wilted-flower', { at: [220, -560], size: 120 }) },
  endPage: ending,
  game: { place: picture(backdrop('village', 'evening')) },
});
