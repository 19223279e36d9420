// Santa only brings something to good people, and half of those who have come are posing. Then the good ones unwrap their presents, and would like to be bad.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const people = [
  person('woman', { color: 'red', hair: 'bob' }),
  person('clerk', { color: 'blue' }),
  person('mother', { color: 'green' }),
];

export default lookAlikes({
  id: 27567,
  name: '好人装得真像',
  title: '找出九个装好人的',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '装的',
  voice: 'woman',
  known: '你是怎么看出来的',
  denied: '我真的是好人呀',
  bubbles: {
    talk1: { at: [0, 176], tail: 'right', voice: 'oldMan' },
    talk2: { at: [190, 150], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['talk1', '礼物只给好人，坏人别排队'],
    start2: ['talk1', '怎么全村都来了'],
    wrong: ['talk1', '冤枉好人，小心你也没礼物'],
    wrong_2: ['talk1', '她给我家鹿都织过围巾'],
    wrong_3: ['talk1', '好人哭了，你哄吧'],
    lose: ['talk1', '礼物全让装的领走了'],
    trapped: ['talk1', '全打呼了，好坏一个声'],
    win: ['talk1', '剩下的都是好人，拆礼物吧'],
    win2: ['talk2', '是一本练习册'],
    win3: ['talk2', '我现在去当坏人，来得及吗'],
  },
  trap: ['quilt', '被子', '您的操作已失误，不能把被子给嫌疑人'],
  fakes: people,
  reals: people,
  tests: [
    {
      what: ['icon:shortcake', '最后一块蛋糕'],
      fake: ['eat', 'happy', '你们吃，我就舔舔奶油'],
      real: ['give', 'happy', '切九份吧，有点薄'],
      caught: '奶油又不算蛋糕',
    },
    {
      what: ['icon:elevator', '电梯'],
      fake: ['push', 'worried', '我按着呢，按的是关门'],
      real: ['wave', 'happy', '慢慢来，我等你停好车'],
      caught: '它自己关的，我只是帮了它',
    },
    {
      what: ['icon:shopping-cart', '购物车'],
      fake: ['push', 'bored', '放这就行，它自己认路'],
      real: ['push', 'happy', '我推回去，顺路推了六辆'],
      caught: '那辆车自己滚到马路上的',
    },
    {
      what: ['icon:umbrella', '雨伞'],
      fake: ['give', 'smug', '借你，押金两百'],
      real: ['give', 'cold', '你打，我正好洗个头'],
      caught: '一百五，不能再少了',
    },
    {
      what: ['wallet', '捡来的钱包'],
      fake: ['lookAround', 'smug', '我在找失主，顺便数了三遍'],
      real: ['still', 'worried', '我站这等他，等到第三天了'],
      caught: '数得口渴，买了瓶水',
    },
    {
      what: ['icon:mobile-phone', '手机'],
      fake: ['dance', 'joy', '这歌好听，全车都该听听'],
      real: ['phone', 'shy', '喂，我在车上，下车再喘气'],
      caught: '没品位，下一首更响',
    },
    {
      what: ['icon:camera', '照相机'],
      fake: ['wave', 'joy', '拍到没，没拍到我再扶一遍'],
      real: ['coverEyes', 'shy', '别拍，老奶奶嫌我走得慢'],
      caught: '老奶奶是我请来的',
    },
    {
      what: ['icon:locked-with-key', '秘密'],
      fake: ['talk', 'smug', '我谁都没说，就发了个群'],
      real: ['think', 'neutral', '什么秘密，我听完就忘了'],
      caught: '那个群才五百人',
    },
    {
      what: ['icon:roll-of-paper', '最后一格纸'],
      fake: ['sneak', 'smug', '还剩一格，不算我用完的'],
      real: ['give', 'happy', '里面那位，我从门缝塞给你'],
      caught: '我留的那格，是最好的一格',
    },
  ],
  game: {
    room: picture(backdrop('livingRoom', 'night')),
    shu: picture('icon:christmas-tree', { stands: [-270, -225], size: 330 }),
    mainSk: figure(person('santa', { acts: { at_win: { motion: 'give', mood: 'joy' } } }), {
      at: [0, -240],
      scale: 0.74,
    }),
    after_win2: figure(
      person('woman', {
        color: 'red',
        hair: 'bob',
        mood: 'shocked',
        slots: { ben: { icon: 'draw:exerciseBook', at: 'handRight', size: 110 } },
      }),
      { at: [190, -300], scale: 0.86, hidden: true },
    ),
  },
});
