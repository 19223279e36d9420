// Two friends have swapped their faces and their brains overnight. One of them works to get hers back,
// the other one is in love, eats, and has no time. One can sleep anywhere now, the other one can do sums.

import { path, rect } from '../../../art/draw.ts';
import { byItself, drawing, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { pairStoryScene } from './pairStory.scene.ts';

/**
 * Lets slots and groups below say just hidden. Such a slot is there from the start and waits for
 * an act or a move to show it, as luan and dou do for HERSELF.
 */
const hidden = true;
/**
 * A thing for the right hand. Given as it is, it looks the same whoever takes it; a step writes
 * first and second apart only where the two differ, as with the face wash, which clears the spots
 * of one and does nothing for the other. The const keeps handRight an exact word and not any
 * string. Pass a size where 100 does not suit: the tube is 80, the pillow 130.
 */
const held = (icon: string, size = 100) => ({ icon, at: 'handRight', size }) as const;
/**
 * The second friend's dress, needed three times. It is her slot yi at first; after the cake in
 * step five it comes back with a round build, together with a round body; and the hotpot in step
 * six puts the normal body and this dress on again. Keeping it in one place makes sure that she
 * sweats her way back into the very dress she started in.
 */
const DRESS = { wear: 'sundress', color: 'pink' } as const;
/**
 * The hair that goes with the spots. On the first evening it belongs to the friend on the right,
 * b1; from the next morning the first of people has it, and that change is the whole swap. The
 * slot luan repeats the same style and colour, so a change here must be made there too.
 */
const plain = { hair: 'tangled', hairColor: 'black' } as const;
/**
 * The hair that goes with the make-up, worn by a1 in the evening and by the second of people
 * afterwards. The colour equals that of plain, so only the style tells the two heads apart. In the
 * last step the hula hoop gives the first friend this same wavy black hair, written out there by
 * hand.
 */
const pretty = { hair: 'wavy', hairColor: 'black' } as const;
/** The borrowed face is gone. */
const HERSELF = { shows: ['luan', 'dou'], hides: ['hair', 'zhuang'] } as const;
/** It swings over her head, and one of her hands is up. */
const swinging = drawing(
  () =>
    path('M14 400 C-40 180 20 6 120 6 S262 110 236 246', 'none', 'stroke="#ff8a3c" stroke-width="8"') +
    rect(4, 392, 20, 44, '#3f78e0', 8) +
    rect(226, 238, 20, 44, '#3f78e0', 8),
  () => ({ x: -20, y: 0, width: 280, height: 440 }),
);
/**
 * One object for all ways to take the rope in step seven: one friend alone, or both at once
 * through the choice named both. Side by side the two ropes are therefore equal in size and
 * height. The large size and the upward dy let the loop pass over her head, while the handles end
 * near her hands.
 */
const rope = { icon: swinging, at: 'chest', size: 420, dy: -80, z: -8 } as const;

/**
 * In each step first names the side that the friend without her face must take, and the other
 * friend gets the rest. Both says and wrong give the first friend's words before the second's,
 * whatever the sides. The order of first must match the play file, where step seven has awayRight
 * for both, since the armchair has to go. The hotpot hides 大蛋糕, the label of the cake, to undo
 * what it did. In map2 a group named after one hint holds a picture named before the next, so
 * evening or night lasts a single step.
 */
export default pairStoryScene({
  id: 27713,
  name: '闺蜜偷走我的脸',
  title: '帮乱头发的她变回来',
  levelType: '变美',
  view: {
    at: [0, -160],
    width: 700,
    of: {
      room0: picture(backdrop('bedroom')),
      a0: figure(person('woman', { ...plain, wears: 'hoodie', mood: 'shocked', slots: { dou: { look: 'spots' } } }), {
        at: [-140, -560],
      }),
      b0: figure(
        person('woman', { ...pretty, wears: 'sundress', mood: 'smug', slots: { zhuang: { look: 'makeup' } } }),
        {
          at: [140, -560],
        },
      ),
    },
  },
  calls: '乱头发的她',
  inHand: true,
  caption: '第二天早上',
  people: [
    person('woman', {
      ...plain,
      wears: 'nothing',
      shoes: 'flats',
      shoeColor: 'grey',
      slots: { ti: { body: 'normal' }, yi: { wear: 'hoodie', color: 'grey' }, dou: { look: 'spots' } },
      acts: {
        at_start: { motion: 'still', mood: 'shocked' },
        at_won: { motion: 'happy', mood: 'joy' },
        at_won_3: { motion: 'no', mood: 'worried' },
        at_lost_2: { motion: 'cry', mood: 'cry' },
      },
    }),
    person('woman', {
      ...pretty,
      wears: 'nothing',
      shoes: 'flats',
      shoeColor: 'pink',
      slots: {
        ti: { body: 'normal' },
        yi: DRESS,
        zhuang: { look: 'makeup' },
        luan: { hair: 'tangled', color: 'black', hidden },
        dou: { look: 'spots', hidden },
        after_next_2: { look: 'kissMark', hidden },
      },
      acts: {
        wrong: { motion: 'nod', mood: 'smug' },
        at_start2: { motion: 'wave', mood: 'smug' },
        at_won: { motion: 'still', mood: 'neutral', ...HERSELF },
        at_won_2: { motion: 'still', mood: 'sleepy', ...HERSELF },
        at_won_3: { motion: 'still', mood: 'shocked', ...HERSELF },
        at_lost: { motion: 'handsOnHips', mood: 'smug' },
      },
    }),
  ],
  bubbles: {
    talk1: { at: [-160, 0], who: ['a1', 'end1', 'nv1'] },
    talk2: { at: [160, 0], who: ['b1', 'end2', 'nv2'], tail: 'right' },
    nan_talk: { at: [-270, 70] },
    mei_talk: { at: [0, 90], voice: 'girl' },
  },
  goes: {
    // She goes out with him, and comes back.
    hint_2: { nan: [290, -420] },
    '12_2': { nan: [640, -420] },
    '2_2': { role2: [640, -540], nan: [640, -420] },
    next_2: { role2: [150, -540], nan: [290, -420] },
    hint_4: { nan: [640, -420] },
    hint_5: { nan: [290, -420] },
    '5_2': { role2: [640, -540], nan: [640, -420] },
    '6_2': { nan: [290, -420] },
    next_5: { role2: [150, -540] },
    next_6: { nan: [-290, -420] },
    next_6_2: { nan: [-640, -420] },
  },
  lines: {
    begin: ['talk1', '睡吧，考证那天我可没法借你抄'],
    begin_2: ['talk2', '真想换成你的脸，还有脑子'],
    start: ['talk1', '啊，我的脸呢，我的公式呢'],
    start2: ['talk2', '早呀，在我这，挺好用的'],
    won: ['talk1', '考过了，脸也回来了'],
    won_2: ['talk2', '还你吧，长得好看太忙了'],
    won_3: ['mei_talk', '姐，今晚跟我也换换呗'],
    lost: ['talk2', '又好看又考得过，真没办法'],
    lost_2: ['talk1', '那是我的脸，还有我的证'],
  },
  steps: [
    {
      asks: '她得先把脑子找回来',
      left: ['漫画', 'magazine', held('draw:magazine')],
      right: ['课本', 'icon:books', held('books')],
      first: 'right',
      says: ['这些字都认识我，我不认识它们', '漫画看完了，顺手推了个公式'],
      wrong: ['漫画真好看，看完还是不会算', '课本太简单，我拿它扇风'],
    },
    {
      asks: '下班了，一个背书，一个有人等',
      left: ['单词卡', 'icon:card-index', held('card-index')],
      right: ['情书', 'icon:love-letter', held('love-letter')],
      first: 'left',
      says: ['苹果，这个我会，能吃', '有人请我看电影，去去就回'],
      wrong: ['还有人给我写信，哦，催加班的', '背完了，背到法语那本了'],
      next: [['talk2', '演的啥不知道，光看他了']],
    },
    {
      asks: '脸也得找回来，先从哪下手',
      left: ['奶茶', 'icon:bubble-tea', held('bubble-tea')],
      right: [
        '洗面奶',
        'tube',
        { first: { shows: held('draw:tube', 80), hides: ['dou'] }, second: { shows: held('draw:tube', 80) } },
      ],
      first: 'right',
      says: ['洗了三遍，痘痘先走了', '全糖加冰，他请的'],
      wrong: ['喝完又长了俩，一边一个', '越洗越好看，烦死了'],
    },
    {
      asks: '晚上一个出汗，一个犯困',
      left: [
        '运动服',
        outfit('top', { color: 'green' }),
        {
          first: {
            shows: [{ wear: 'top', color: 'green' }, { wear: 'trousers', color: 'black' }, { look: 'sweat' }],
            hides: ['yi'],
          },
          second: { shows: { icon: outfit('top', { color: 'green' }), at: 'handRight', size: 100 } },
        },
      ],
      right: ['抱枕', 'pillow', held('draw:pillow', 130)],
      first: 'left',
      says: ['穿上就出汗，还没开始跑呢', '困了也好看，那就困着'],
      wrong: ['抱着它，我背了一晚上梦话', '穿上照了照镜子，就当跑过了'],
    },
    {
      asks: '他又来约人了，谁去吃谁去跑',
      left: [
        '跑鞋',
        byItself({ shoes: 'sneakers', color: 'red' }),
        {
          first: { shows: { shoes: 'sneakers', color: 'red' }, hides: ['shoes'] },
          second: { shows: { icon: byItself({ shoes: 'sneakers', color: 'red' }), at: 'handRight', size: 90 } },
        },
      ],
      right: [
        '大蛋糕',
        'icon:birthday-cake',
        {
          first: { shows: held('birthday-cake') },
          // She eats it elsewhere.
          second: {
            shows: held('birthday-cake'),
            later: { shows: [{ body: 'round' }, { ...DRESS, build: 'round' }], hides: ['ti', 'yi'] },
          },
        },
      ],
      first: 'left',
      says: ['跑一圈，想起来一个公式', '三层的，我去去就回'],
      wrong: ['吃完更困了，公式也困了', '跑完更好看了，真拿自己没办法'],
      next: [['talk2', '谁把我裙子洗缩水了']],
    },
    {
      asks: '明天就考证了',
      left: [
        '麻辣火锅',
        'hotpot',
        {
          first: { shows: held('draw:hotpot', 120) },
          second: {
            shows: [{ body: 'normal' }, DRESS, { look: 'sweat' }, held('draw:hotpot', 120)],
            hides: ['大蛋糕', 'ti', 'yi'],
          },
        },
      ],
      right: ['练习册', 'exerciseBook', held('draw:exerciseBook')],
      first: 'right',
      says: ['三百道，错了俩，我回来了', '辣出一身汗，题怎么变难了'],
      wrong: ['辣得我把公式都哭出来了', '写到半夜，妆一点没花'],
      next: [
        ['nan_talk', '你今天怎么不会算账了'],
        ['talk2', '走就走，火锅我都吃完了'],
      ],
    },
    {
      asks: '一块活动活动，右边这躺椅真碍事',
      left: ['跳绳', 'skippingRope', rope],
      right: ['躺椅', 'armchair', { icon: 'draw:armchair', at: 'feet', size: 250, dy: -20, z: -9 }],
      both: ['一起跳绳', 'skippingRope', { first: { shows: rope }, second: { shows: rope } }],
      opening: 'awayRight',
      first: 'both',
      says: ['一二三，腰回来了', '慢点，脑子都颠给你了'],
      wrong: ['说好一块的，就一个人出汗', '一个跳，一个数，正好'],
    },
    {
      asks: '最后一样，她就差头发了',
      left: ['炸鸡', 'icon:poultry-leg', held('poultry-leg')],
      right: [
        '呼啦圈',
        'hulaHoop',
        {
          first: {
            shows: [
              { hair: 'wavy', color: 'black' },
              { icon: 'draw:hulaHoop', at: 'chest', size: 230, dy: 90, z: 90 },
            ],
            hides: ['hair'],
          },
          second: { shows: { icon: 'draw:hulaHoop', at: 'chest', size: 230, dy: 90, z: 90 } },
        },
      ],
      first: 'right',
      says: ['转着转着，头发都甩顺了', '炸鸡说，它喜欢我原来那样'],
      wrong: ['炸鸡真香，头发更油了', '转了一百圈，脸还在，真牢'],
    },
  ],
  map1: {
    night: picture(backdrop('bedroom', 'night')),
    a1: figure(
      person('woman', {
        ...pretty,
        wears: 'pyjamas',
        slots: { zhuang: { look: 'makeup' } },
        acts: { at_begin: { motion: 'talk', mood: 'sleepy' } },
      }),
      { at: [-150, -540] },
    ),
    b1: figure(
      person('woman', {
        ...plain,
        wears: 'pyjamas',
        color: 'sky',
        slots: { dou: { look: 'spots' } },
        acts: { at_begin_2: { motion: 'pray', mood: 'happy' } },
      }),
      { at: [150, -540] },
    ),
  },
  map2: {
    campus: picture(backdrop('park')),
    after_hint_2: group({ before_hint_3: picture(backdrop('park', 'evening')) }, { hidden }),
    after_hint_4: group({ before_hint_5: picture(backdrop('park', 'night')) }, { hidden }),
    after_hint_6: group({ before_hint_7: picture(backdrop('park', 'evening')) }, { hidden }),
    nan: figure(person('man', { wears: 'suit', color: 'white', hair: 'slick', mood: 'happy' }), {
      at: [640, -420],
      scale: 0.8,
    }),
  },
  map3: {
    campus2: picture(backdrop('classroom')),
    mei: figure(
      person('woman', {
        hair: 'bob',
        hairColor: 'brown',
        wears: 'cardigan',
        slots: { yan: { look: 'glasses' } },
        acts: { at_won_3: { motion: 'pray', mood: 'joy' } },
      }),
      { at: [0, -420], scale: 0.86 },
    ),
  },
  ends: [
    { at: [-190, -570], scale: 0.95 },
    { at: [190, -570], scale: 0.95 },
  ],
});
