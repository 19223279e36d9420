// The ladies of the gym are on a diet, and nine of them have eaten something.
// The coach finds out which. Then a bone falls out of his own pocket.

import { drawProp, person } from '../../../art/index.ts';
import {
  type Actor,
  backdrop,
  collage,
  figure,
  fitted,
  group,
  picture,
  portrait,
  touched,
} from '../../../workshop/kit/index.ts';
import { seatedPairScene, weighed, withFace } from './seatedPair.scene.ts';

/**
 * What the women of the gym have in common, spread into the three of the cast, the two round ones
 * of after_lose and the one who speaks in after_win2. It holds neither colour nor hair, so each
 * person has to add her own. Those choices tie the endings to the cast: pink with a ponytail and
 * teal with a black bun come back in after_lose with a round build, and the pink one again in
 * after_win2. Change a look in the cast and change it there too. as const keeps 'playsuit' and
 * 'sneakers' as literal types, also after the spread, where they would otherwise widen to string.
 */
const sporty = { wears: 'playsuit', shoes: 'sneakers' } as const;

/** In a photo, the one with something between her teeth on that side. */
const both = (who: Actor, side: number) =>
  collage(
    [portrait(withFace(who, 'joy', { cai: { look: 'leafOnTeeth' } })), side * 37, 0, 76],
    [portrait(withFace(who, 'hungry')), side * -37, 0, 76],
  );

/**
 * The ending runs on names: the lines win, win2 and win3 meet the host's at_win, at_win2 and
 * at_win3. Both bones start hidden. at_win2 shows lying, at his feet, while the student speaks
 * through talk2; at_win3 lists just lifted, so the bone is then in his hand. Test 7 brings no
 * picture of its own: it points at menBox, a touch area of 190 by 350 over the closed door, and
 * while_7 lays an open door there. men, kai and menBox share [-290, -25], and both doors are
 * fitted to 380; change them together, or the door jumps as it opens.
 */
export default seatedPairScene({
  id: 29800,
  name: '谁偷吃了鸡腿',
  title: '找出九个偷吃的学员',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '偷吃了',
  voice: 'woman',
  them: '两个女人',
  right: '你怎么知道我偷吃了',
  wrong: '我真的是冤枉呀',
  host: {
    who: person('athlete', {
      slots: {
        lying: { icon: 'bone', at: 'feet', size: 90, dx: 70, dy: 10, hidden: true },
        lifted: { icon: 'bone', at: 'handLeft', size: 100, hidden: true },
      },
      acts: {
        at_win: { motion: 'handsOnHips', mood: 'smug' },
        at_win2: { motion: 'still', mood: 'shocked', shows: ['lying'] },
        at_win3: { motion: 'happy', mood: 'shy', shows: ['lifted'] },
      },
    }),
    voice: 'man',
    called: '教练',
    scale: 0.8,
  },
  cast: [
    person('woman', { ...sporty, color: 'pink', hair: 'ponytail' }),
    person('woman', { ...sporty, color: 'teal', hair: 'bun', hairColor: 'black' }),
    person('woman', { ...sporty, color: 'purple', hair: 'braid' }),
  ],
  messageAt: [0, 262],
  bubbles: { talk2: { at: [170, 152], who: 'after_win2', tail: 'right' } },
  lines: {
    start: ['', '你的学员里有人偷偷吃了高热量食物，你把他们揪出来', 3.5],
    start2: ['host', '是谁在打嗝，还是孜然味的'],
    lose: ['host', '剩下的越练越香，我也看不懂了'],
    win: ['host', '揪齐了，都去跑十公里'],
    win2: ['talk2', '教练，您掉了根骨头'],
    win3: ['host', '这是我的小哑铃'],
    warn_prop_10: ['host', '鸡腿是证物，别喂嫌疑人'],
  },
  openers: { chouti: { by: 'down', was: 'nightstand', now: drawProp('nightstand', { open: 1 }), called: '抽屉' } },
  tests: [
    {
      id: 1,
      what: ['scales', '体重秤'],
      says: ['host', '上秤，别吸气'],
      first: ['still', 'worried', '', weighed],
      fake: ['still', 'worried', '站轻一点，它就少两斤', weighed],
      real: ['clap', 'joy', '少了三两，那是昨天的晚饭', weighed],
      caught: '重的那两斤，是袜子',
    },
    {
      id: 2,
      what: ['icon:dog', '小狗'],
      says: ['host', '这狗鼻子灵，让它闻闻'],
      fake: ['shake', 'scared', '它老舔我手，这狗没教养'],
      real: ['carry', 'hungry', '兄弟，你碗里的分我一半'],
      caught: '它也吃了，它怎么不用抓',
    },
    {
      id: 3,
      what: ['icon:mobile-phone', '手机'],
      to: 'host',
      host: ['carry', 'happy'],
      // The same woman twice in each shot, told apart by face and leaf. both(who, 1) puts the one
      // with the leaf at 1 * 37 = 37 and the hungry one at 1 * -37 = -37; both(who, -1) gives -37
      // and 37. The first entry thus has the leaf at positive x, and swapping the entries would
      // put it on the other side. The leaf is the clue of this round, since the fake answer below
      // wears leafOnTeeth as well while the real one has no look, so photo and answer have to
      // agree.
      photo: who => [both(who, 1), both(who, -1)],
      says: ['host', '拍张对比照，笑一个'],
      fake: ['happy', 'joy', '茄子，牙上不是葱花', { look: 'leafOnTeeth' }],
      real: ['crossArms', 'hungry', '茄子，红烧的最好吃'],
      caught: '那是薄荷，减肥的',
    },
    {
      id: 4,
      what: ['icon:shortcake', '蛋糕'],
      behind: 'chouti',
      says: ['host', '抽屉里这块蛋糕，谁藏的'],
      fake: ['no', 'sick', '放着吧，我看看就行'],
      real: ['no', 'hungry', '拿开拿开，口水要掉上面了'],
      caught: '实在塞不下了',
    },
    {
      id: 5,
      what: ['icon:magnifying-glass-tilted-left', '放大镜'],
      says: ['host', '嘴张开，我看看'],
      inHand: true,
      host: ['carry', 'neutral', '', { icon: 'magnifying-glass-tilted-left', size: 90 }],
      first: ['still', 'shocked'],
      fake: ['wipe', 'worried', '嘴上这层油，是唇膏', { look: 'lipstick' }],
      real: ['still', 'sad', '饿得连镜子都想啃'],
      caught: '鸡肉味的唇膏，限量的',
    },
    {
      id: 6,
      what: ['remote', '空调遥控器'],
      to: 'host',
      host: ['carry', 'happy'],
      says: ['host', '开热风，出出汗'],
      first: ['still', 'dizzy', '', { look: 'sweat' }],
      fake: ['wipe', 'worried', '我的汗，怎么滋滋响', { look: 'sweat' }],
      real: ['clap', 'joy', '再热点，出汗也算运动', { look: 'sweat' }],
      caught: '翻个面，我好像熟了',
    },
    {
      id: 7,
      by: 'double',
      of: 'menBox',
      tips: '双击打开门',
      says: ['host', '外卖？谁点的'],
      fake: ['sneak', 'worried', '我不认识他，他放下就走'],
      real: ['run', 'love', '谁点的都行，让我闻闻'],
      caught: '多加一份饭，我忘了备注',
    },
    {
      id: 8,
      what: ['dumbbell', '哑铃'],
      says: ['host', '举一下，二十个'],
      fake: ['push', 'sick', '举不动，它一动，我就打嗝'],
      real: ['kiss', 'hungry', '中间这段，有点像火腿'],
      caught: '嗝，不好意思，是音乐',
    },
    {
      id: 9,
      what: ['cup', '一杯水'],
      says: ['host', '练完了，喝口水'],
      first: ['drink', 'neutral'],
      fake: ['no', 'sick', '喝不下了，里面客满'],
      real: ['laugh', 'joy', '甜的，是不是放糖了'],
      caught: '嘘，鸡腿刚睡着',
    },
    {
      id: 10,
      what: ['icon:poultry-leg', '鸡腿'],
      trap: '你已游戏失败，鸡腿不能拖给女人',
      says: ['host', '谁给的鸡腿，这下全白练了'],
      fake: ['eat', 'joy', '就一口，皮归我'],
      real: ['eat', 'joy', '就一口，肉归我'],
    },
  ],
  room: {
    place: picture(backdrop('gym')),
    men: picture('door', { at: [-290, -25], size: fitted('door', 380) }),
    while_6: picture('steam', { at: [0, 190], size: 300, hidden: true }),
  },
  game: {
    menBox: touched([190, 350], { at: [-290, -25] }),
    while_7: group(
      {
        kai: picture(drawProp('door', { open: 1 }), { at: [-290, -25], size: fitted('door', 380) }),
        waimai: picture(drawProp('plasticBag', { inside: ['noodles'] }), { stands: [-310, -225], size: 90 }),
      },
      { hidden: true },
    ),
    after_lose: group(
      {
        yuan: figure(person('woman', { ...sporty, color: 'pink', hair: 'ponytail', build: 'round', mood: 'joy' }), {
          at: [-200, -300],
          scale: 0.86,
        }),
        yuan2: figure(
          person('woman', { ...sporty, color: 'teal', hair: 'bun', hairColor: 'black', build: 'round', mood: 'joy' }),
          {
            at: [200, -300],
            scale: 0.86,
          },
        ),
      },
      { hidden: true },
    ),
    after_win2: figure(
      person('woman', {
        ...sporty,
        color: 'pink',
        hair: 'ponytail',
        acts: { animation: { motion: 'point', mood: 'happy' } },
      }),
      { at: [190, -300], scale: 0.86, hidden: true },
    ),
  },
});
