// A love letter of sixty years ago that she never could read. Now that she can, she asks for the three hens.
// Three words have stood in a queue for sixty years.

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
  husband: figure(person('oldMan', { mood: 'shy', acts: { animation: 'still' } }), { at: [-170, -480] }),
};

export default typoHuntScene({
  id: 29368,
  name: '六十年前的情书',
  title: '改好爷爷的情书',
  levelType: '找茬',
  view: { at: [0, -125], width: 700, of: ending },
  text: [
    '【新→亲】爱的春花',
    '第一【欠→次】见你，你在河边洗【依→衣】服，我和牛都看【待→呆】了。',
    '我家有两【问→间】房、三只【鸣→鸡】、一头【午→牛】，以后都【旧→归】你【营→管】。',
    '我天天想你，饭都吃不下，一顿只吃三【豌→碗】。',
    '《愿~但》《我~愿》《但~我》能天天见到你。盼你【旱→早】日回【倍→信】。',
  ],
  says: [
    '亲爱的，那年头新的少',
    '第一次，我没欠她钱',
    '洗衣服，洗的还是我的',
    '看呆了，牛先回过神',
    '两间房，下雨天算一间',
    '三只鸡，天天叫她名字',
    '一头牛，中午也得干活',
    '归你，旧的也归你',
    '你管，我家不是军营',
    '三碗，平时吃五碗',
    '早日，别盼天旱',
    '回信，回一封就够',
  ],

  wrong: ['这个字没错，当年想了三天', '这也没错，她当年就夸过', '不改了，我直接去河边等'],
  bubbles: { talkEnd: { at: [150, 60], tail: 'right', voice: 'oldWoman' } },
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
    end: ['talkEnd', '看懂了，那三只鸡在哪呢'],
  },
  messageAt: [-60, -470],
  element: { rose: picture('icon:wilted-flower', { at: [220, -560], size: 120 }) },
  endPage: ending,
  game: { place: picture(backdrop('village', 'evening')) },
});
