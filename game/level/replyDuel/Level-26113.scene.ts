// Three days on a mountain without phones, they said. His belly lights up and rings, and he has ordered a hotpot.
// Whoever asks for the phone gets an excuse; whoever talks as if it were there gets the truth. Something shines behind her, too.

import { person } from '../../../art/index.ts';
import {
  backdrop,
  component,
  conversation,
  DUEL,
  figure,
  group,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, quarrelBars, rightTalk } from './replyDuel.scene.ts';

/**
 * Puts a text into the man's bubble. The questions here tell about him instead of being spoken by
 * him, so each of his answers has to name you_talk itself, and so does what he says at the final
 * deed. The as const keeps the pair a tuple that begins with the literal 'you_talk'; without it
 * TypeScript would infer a plain string array, and the name of the bubble would be lost to the
 * type check.
 */
const he = (text: string) => ['you_talk', text] as const;

/**
 * The score decides about losing, not a fixed number of misses, so one weaker reply can be made
 * good: the winning play takes c2 at the third step and still gets there. No reply finds the phone
 * at step eight. That takes a swipe up on nan_box, which lies over the man at x 185 where the
 * phone glows, and then a tap on shouji_box, which starts hidden. The victory hand is a hidden
 * slot that at_5 shows by its name, ye, for the step about the tree. The man's own animation3
 * comes after DUEL and so replaces any it has.
 */
export default conversation({
  id: 26113,
  name: '手机藏哪了',
  title: '问得他说不出话',
  loses: { at: 'score' },
  levelType: '搞笑',
  view: { at: [0, -65], width: 750 },
  messageAt: [0, 278],
  bubbles: {
    zuo_talk: { ...leftTalk(135), who: 'nv' },
    you_talk: { ...rightTalk(135), who: 'nan' },
  },
  asks: '',
  replies: 'zuo_talk',
  lines: {
    lose: ['you_talk', '你看，没有手机也挺好，叮咚'],
    win: ['you_talk', '叮咚，这声可不是我肚子'],
    win2: ['zuo_talk', '是，是叮咚鸟'],
    win3: ['you_talk', '那让鸟也加份肥牛'],
  },
  goes: { lose: { hers: [-285, -525, 66] } },
  steps: [
    {
      asks: '说好不带手机，他肚子咋亮了',
      replies: [
        ['滑一下', '我滑一下，看它灭不灭', he('别碰，要密码，要，要盖被子')],
        ['是月亮', '是月亮照的吧', he('对对对，今晚月亮真低')],
        ['手机亮了', '是你手机亮了吧', he('手机，手机是什么')],
      ],
    },
    {
      asks: '他的肚子叮咚响了一声',
      replies: [
        ['催你下楼呢', '叮咚，有人催你下楼取东西', he('这么快，不是，是叮咚鸟')],
        ['你饿了吧', '你是饿了吧', he('对，我一饿就叮咚')],
        ['手机响了', '是你手机响了吧', he('又是手机，我都忘了它长啥样')],
      ],
    },
    {
      asks: '他说明天九点十五下雨',
      replies: [
        ['现在几点', '那现在几点，我好算算', he('二十一点零七，我，我猜的')],
        ['听谁说的', '山里没电视，你听谁说的', he('蚂蚁搬家，它们说的')],
        ['看手机了吧', '你看手机了吧', he('没看，我看的是云')],
      ],
    },
    {
      asks: '他去上厕所，去了一个小时',
      replies: [
        ['信号好吗', '辛苦了，那边信号好吗', he('满格，啊不，风很大')],
        ['玩手机了吧', '你玩手机去了吧', he('没有，我数树叶去了，一万片')],
        ['吃坏了吧', '你是不是吃坏肚子了', he('对对，你听，还叮咚呢')],
      ],
    },
    {
      asks: '他对着一棵树比剪刀手',
      replies: [
        ['你闭眼了', '哎呀，这张你闭眼了', he('不会吧，我看看，啊，看啥')],
        ['手机拍照吧', '你是拿手机拍照吧', he('手机咋拍照，我练手指操')],
        ['我出石头', '石头，我赢了', he('行，你赢了，你先睡')],
      ],
    },
    {
      asks: '他说他早就不想手机了',
      replies: [
        ['抢红包了', '哎，群里有人发红包', he('哪个群，让我看看')],
        ['我信你', '你真棒，我信你', he('那当然，我说到做到')],
        ['发个誓', '那你发个誓', he('我发誓，我肚子也发誓')],
      ],
    },
    {
      asks: '他说怀里揣的是块石头',
      replies: [
        ['扔河里', '石头呀，那扔河里听个响', he('不行，我还有两年没还完')],
        ['是手机吧', '这就是你手机吧', he('手机哪有这么圆')],
        ['当枕头吧', '正好，给我当枕头', he('这块太硬，我找块软的')],
      ],
    },
    {
      asks: '手机到底藏在哪',
      replies: [
        ['在帐篷里', '我去帐篷里找找', he('对对，你慢慢找')],
        ['在树上', '是不是在树上', he('对对，你爬上去看看')],
        ['不找了', '算了，我不找了', he('早该这样了，叮咚')],
      ],
      deed: he('我给你点了火锅，骑手正爬山呢'),
      tips: '上滑男人的肚子，|点击手机',
    },
  ],
  game: {
    forest: picture(backdrop('forest', 'night')),
    tree: picture('tree', { stands: [52, -318], size: 400, tint: '#8a94d6' }),
    tent: picture('tent', { stands: [-30, -330], size: 400 }),
    fire: group({
      wood: picture('icon:wood', { stands: [25, -480], size: 110 }),
      flame: picture('icon:fire', { stands: [25, -440], size: 110 }),
    }),
    /** She has not left hers at home, either. */
    hers: picture('icon:mobile-phone', {
      at: [-130, -258],
      size: 78,
      angle: -24,
      has: [component('NodeAnimation', { motion: 'beat' })],
    }),
    nv: figure(person('woman', { wears: 'hoodie', color: 'yellow', slots: STRUCK, acts: DUEL }), ON_LEFT),
    nan: figure(
      person('man', {
        wears: 'hoodie',
        color: 'navy',
        mood: 'worried',
        slots: {
          ...STRUCK,
          shouji: { icon: 'mobile-phone', at: 'handRight', size: 80, hidden: true },
          ye: { icon: 'victory-hand', at: 'handRight', size: 84, hidden: true },
        },
        acts: {
          ...DUEL,
          animation3: { motion: 'still', mood: 'shy' },
          at_5: { motion: 'wave', mood: 'happy', shows: ['ye'] },
        },
      }),
      ON_RIGHT,
    ),
    glow: picture('icon:mobile-phone', {
      at: [185, -175],
      size: 84,
      opacity: 120,
      has: [component('NodeAnimation', { motion: 'beat' })],
    }),
    /** What he has ordered. */
    waimai: picture(
      'icon:mobile-phone',
      { at: [5, -200], size: 170, hidden: true },
      { guo: picture('hotpot', { at: [0, 0], size: 110 }) },
    ),
    imgNode: group({
      nan_box: touched([190, 300], { at: [185, -200] }),
      shouji_box: touched([120, 130], { at: [67, -215], hidden: true }),
    }),
    bars: quarrelBars('女友', '男友'),
  },
});
