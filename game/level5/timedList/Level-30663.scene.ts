// A shop in fairyland reads its reviews. The names have gone, and the grandmother at the help desk has rather large teeth.

import { animal, drawProp, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, picture, portrait } from '../../../workshop/kit/index.ts';
import { chart, onCard, vignette } from './chart.scene.ts';

const REVIEWS: readonly (readonly [
  who: string,
  things: readonly (Art | PropName)[],
  review: string,
  answer: string,
])[] = [
  [
    '白雪公主',
    [portrait(person('princess', { hairColor: 'black' })), 'icon:red-apple'],
    '苹果咬一口\n睡了七天',
    '亲，睡得香也是好评呀',
  ],
  [
    '灰姑娘',
    [drawProp('highHeel', { color: 'sky' }), 'icon:broom'],
    '专车到半夜\n变成一个南瓜',
    '亲，找鞋的王子也在等您',
  ],
  ['三只小猪', ['icon:pig-face', 'icon:pig-face', 'icon:pig-face'], '房子质量差\n一吹就倒', '亲，是我吹的，力气大了点'],
  ['皇帝的新装', ['icon:crown', 'icon:briefs'], '衣服收到了\n袋子是空的', '亲，聪明人都说看得见'],
  ['阿拉丁', ['icon:diya-lamp', 'icon:genie'], '灯擦三下\n出来个大叔', '亲，那是赠品，不退不换'],
  ['海的女儿', ['icon:spiral-shell', 'icon:leg'], '腿挺好用\n就是不会说话了', '亲，写差评也不用嘴嘛'],
  ['匹诺曹', ['icon:lying-face', 'icon:wood'], '非常满意\n五星好评', '亲，您鼻子怎么越来越长'],
  ['渔夫和金鱼', ['icon:fishing-pole', 'icon:tropical-fish'], '许了个愿\n老婆嫌房子小', '亲，这个我们真管不了'],
  ['龟兔赛跑', ['icon:turtle', 'icon:rabbit-face'], '跑鞋不错\n睡醒还是输了', '亲，建议下次别带枕头'],
  ['狼来了', ['icon:ewe', 'icon:loudspeaker'], '喇叭挺响\n喊三次没人来', '亲，我去过，没吃饱'],
  ['叶公好龙', ['icon:dragon', 'icon:artist-palette'], '摆件太真了\n自己来敲门', '亲，那不是摆件'],
  ['睡美人', ['icon:bed', 'icon:sewing-needle'], '闹钟不响\n睡过了一百年', '亲，电池您自己得换'],
  ['拇指姑娘', ['icon:thumbs-up', 'icon:tulip'], '小号也太大\n当被子盖了', '亲，要不您看看娃娃装'],
  ['井底之蛙', ['icon:frog', 'icon:telescope'], '望远镜没用\n天就圆圆一小块', '亲，您先出来再看'],
];

const GRANDMOTHER = {
  glasses: { look: 'glasses' },
  curlers: { look: 'curlersHat' },
  teeth: { look: 'fangs' },
} as const;

export default chart({
  id: 30663,
  name: '名著被玩坏了',
  title: '差评都是谁写的',
  levelType: '搞笑',
  loses: { at: 3, back: 'mistake', offer: '复活恢复全部错误次数' },
  set: { isExact: true },
  tries: true,
  unnamed: true,
  teller: 'oldWoman',
  bubbles: {},
  lines: {
    start: ['', '亲，我是客服外婆，啥事不满意'],
    win: ['', '最后一条，小红帽说没收到货'],
    win2: ['', '亲，开下门，我给您送去'],
  },
  vain: { else: ['', '亲，这条不是他写的哦'] },
  around: { shop: picture(backdrop('shop')) },
  headline: '童话商城：最新差评',
  sheet: ['#fdf0e4', '#e08a4a'],
  columns: 5,
  cell: [240, 264],
  hints: { width: 232, letters: 26 },
  cards: REVIEWS.map(([name, things, hint, says]) => ({
    name,
    icon: onCard(things),
    full: vignette(things),
    hint,
    size: [150, 112],
    empty: vignette([]),
    says,
    tip: `${hint.replace('\n', '，')}——${name}`,
  })),
  finale: [portrait(animal('wolf', { mood: 'happy', slots: GRANDMOTHER })), '客服外婆，牙有点长'],
});
