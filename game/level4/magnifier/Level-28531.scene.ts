// The first day after the summer, and a boy checks whether the teachers are ready. They have sand in
// their shoes and a hammock in their bag. One more week of holidays? Somebody at the door has an opinion.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture, SHOWS_COUNT, words } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

/**
 * Lets a slot say just `hidden` in shorthand. Such a slot is on the person from the start but out
 * of sight until a secret names it in `shows`: the sunglasses `mo` of the first teacher wait for
 * secret 111. A slot without it is there at once, like the violin `qin`, and goes when a secret
 * lists it in `hides`.
 */
const hidden = true;
/**
 * One drink for two people: the sports teacher gets it as `mi` and the school nurse as `ye`, both
 * in the right hand at size 120. The coconut sits at the origin with size 100, and the straw is
 * moved by 22 and 46 from there at size 80, so a change to these numbers shows in both checks.
 */
const coconut = collage(['straw', 22, 46, 80], ['icon:coconut', 0, 0, 100]);
const gate = drawing(
  () =>
    rect(-330, -290, 50, 500, '#c98a6b', 4) +
    rect(280, -290, 50, 500, '#c98a6b', 4) +
    rect(-350, -300, 700, 74, '#b3173f', 10),
  () => ({ x: -350, y: -300, width: 700, height: 510 }),
);

/** The class looks on, and cheers for everything that isn't a lesson. */
const classmate = {
  acts: Object.fromEntries(
    [1, 2, 3, 4, 5, 6, 7].flatMap(step => [
      [`at_${step}`, { motion: 'idle', mood: 'neutral' } as const],
      [`at_found_${step}11`, { motion: 'laugh', mood: 'joy' } as const],
      [`at_found_${step}12`, { motion: 'jump', mood: 'joy' } as const],
    ]),
  ),
} as const;

/**
 * Order carries meaning here. Names such as `at_found_511`, `before_7` and `after_6` count the
 * checks from one, so moving a check means renaming these keys, the classmates' acts and the rows
 * of the play. Nesting narrows the time: `after_6` inside `before_7` leaves the gate for the sixth
 * check alone, and the drip inside `after_found_511` goes again at the sixth. Things that swap
 * share their place: `xiang` and `juan` have the same anchor, size, `dy` and `z`, so the fireworks
 * turn up exactly where the carton was. `right: 0` points at the first button in all seven checks.
 */
export default underGlass({
  id: 28531,
  name: '老师你有问题',
  title: '照照七位老师收心没有',
  levelType: '真假',
  view: { at: [-40, 0], width: 640 },
  waits: 'first',
  covers: 'there',
  reacts: { caught: ['stomp', 'cry'], spared: ['lookAround', 'worried'] },
  guesses: true,
  buttons: ['还在放假', '收心了'],
  voice: 'woman',
  bubbles: {
    talk1: { at: [-230, 20], who: 'mainSk' },
    talk2: { at: [120, 130], who: 'after_win3', tail: 'right' },
  },
  lines: {
    start: ['talk1', '开学第一天，我来检查老师'],
    start2: ['talk1', '教室里，怎么有股防晒霜味'],
    nothing: ['one', '同学，那里是粉笔灰'],
    wrong: ['talk1', '看走眼了，防晒霜进我眼睛了'],
    wrong_2: ['talk1', '又看错了，我比老师还没收心'],
    wrong_3: ['talk1', '这下好了，老师让我当班长'],
    lose: ['talk1', '老师都去海边了，我自己点名'],
    win: ['talk1', '老师也不想开学'],
    win2: ['talk1', '那我们再放一个星期'],
    win3: ['talk2', '不行，妈妈已经疯了'],
  },
  checks: [
    {
      place: [backdrop('classroom'), '语文课'],
      hello: ['talk1', '语文老师，站得真端正'],
      people: [
        {
          who: person('teacher', {
            slots: {
              mo: { look: 'sunglasses', hidden },
              xie: { shoes: 'slippers', color: 'sky', hidden },
              sha: { icon: 'draw:sandPile', at: 'feet', size: 190, dy: 45, z: 1, hidden },
            },
          }),
          secrets: [
            {
              name: '眼镜',
              at: 'face',
              hides: ['glasses'],
              shows: ['mo'],
              act: ['handsOnHips', 'smug'],
              says: '黑板太亮了，我挡挡',
            },
            {
              name: '皮鞋',
              at: 'feet',
              hides: ['shoes'],
              shows: ['xie', 'sha'],
              act: ['hop', 'shy'],
              says: '沙子是土壤课用的',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '您教语文，哪来的土壤课'],
      early: ['talk1', '老师，海边好玩吗'],
    },
    {
      place: [backdrop('hallway'), '走廊'],
      hello: ['talk1', '数学老师，抱着一大箱'],
      people: [
        {
          who: person('clerk', {
            color: 'grey',
            slots: {
              xiang: { icon: 'draw:carton', at: 'chest', size: 130, dy: 50, z: 90 },
              juan: { icon: 'fireworks', at: 'chest', size: 130, dy: 50, z: 90, hidden },
              yan: { look: 'sunglasses', hidden },
            },
          }),
          secrets: [
            {
              name: '箱子',
              at: 'chest',
              hides: ['xiang'],
              shows: ['juan'],
              act: ['carry', 'joy'],
              says: '八套烟花，卷子忘带了',
            },
            { name: '眼睛', at: 'face', shows: ['yan'], act: ['carry', 'joy'], says: '一加一，等于明年再说' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '老师，考试能改成放烟花吗'],
      early: ['talk1', '巧了老师，我也还在放假'],
    },
    {
      place: [backdrop('stage'), '音乐教室'],
      hello: ['talk1', '音乐老师，这琴有股海水味'],
      people: [
        {
          who: person('woman', {
            wears: 'evening',
            color: 'purple',
            slots: {
              qin: { icon: 'violin', at: 'handLeft', size: 130 },
              jiang: { icon: 'draw:surfboard', at: 'handLeft', size: 230, hidden },
              fa: { hair: 'bob', color: 'black', hidden },
              mao: { look: 'chefHat', hidden },
              shao: { icon: 'cooking', at: 'handRight', size: 110, hidden },
            },
          }),
          secrets: [
            {
              name: '小提琴',
              at: 'left',
              hides: ['qin'],
              shows: ['jiang'],
              act: ['dance', 'joy'],
              says: '这把琴，站着拉',
            },
            {
              name: '头发',
              at: 'head',
              hides: ['hair'],
              shows: ['fa', 'mao', 'shao'],
              act: ['still', 'shy'],
              says: '她还在海边，我是食堂王阿姨',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '王阿姨，中午有红烧肉吗'],
      early: ['talk1', '这节课，咱们也去海边上吧'],
    },
    {
      place: [backdrop('gym'), '体育馆'],
      hello: ['talk1', '体育老师，晒得这么黑'],
      people: [
        {
          who: person('athlete', {
            slots: {
              shao: { icon: 'draw:whistle', at: 'neck', size: 70, z: 90 },
              chu: { icon: 'beach-with-umbrella', at: 'head', size: 120, hidden },
              mi: { icon: coconut, at: 'handRight', size: 120, hidden },
            },
          }),
          secrets: [
            { name: '头顶', at: 'head', shows: ['chu'], act: ['wave', 'happy'], says: '操场有点热，我装了把伞' },
            { name: '右边的手', at: 'right', shows: ['mi'], act: ['wipe', 'joy'], says: '今天体育课，练吸管' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '老师，吸管得练几节课'],
      early: ['talk1', '老师，操场上可没有海'],
    },
    {
      place: [backdrop('hospitalCorridor'), '医务室'],
      hello: ['talk1', '校医，眼睛老看门口'],
      people: [
        {
          who: person('nurse', {
            slots: {
              ye: { icon: coconut, at: 'handRight', size: 120, grip: [0.6, 0.34], hidden },
              chuang: { icon: 'luggage', at: 'handLeft', size: 120, hidden },
            },
          }),
          secrets: [
            { name: '右边的手', at: 'right', shows: ['ye'], act: ['drink', 'happy'], says: '这是输液，用吸管输' },
            {
              name: '左边的手',
              at: 'left',
              shows: ['chuang'],
              act: ['lookAround', 'worried'],
              says: '药箱，就是带轮子',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '给我也输一瓶，加冰'],
      early: ['talk1', '校医，您就别看门口了'],
    },
    {
      place: [backdrop('street'), '校门口'],
      hello: ['talk1', '看门大爷，从来不放假'],
      people: [
        {
          who: person('oldMan', {
            slots: {
              yao: { icon: 'key', at: 'handLeft', size: 90 },
              niao: { icon: 'hatching-chick', at: 'handRight', size: 100, hidden },
              zhao: { look: 'eyeMask', hidden },
            },
          }),
          secrets: [
            {
              name: '右边的手',
              at: 'right',
              shows: ['niao'],
              act: ['hugSelf', 'love'],
              says: '门卫室孵的，光顾着哄它们了',
            },
            { name: '脸', at: 'face', shows: ['zhao'], act: ['nod', 'joy'], says: '睡到中午才起，是它们叫我的' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '大爷，那谁开的校门'],
      early: ['talk1', '大爷，您比我们还会放假'],
    },
    {
      place: [backdrop('office'), '校长室'],
      hello: ['talk1', '校长，您的西装有点透风'],
      people: [
        {
          who: person('boss', {
            color: 'navy',
            slots: {
              ku: { wear: 'shorts', color: 'red', hidden },
              quan: { icon: 'ring-buoy', at: 'chest', size: 190, dy: 80, z: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '西装',
              at: 'legs',
              where: [125, -218, 240, 354],
              by: 'down',
              orTap: true,
              hides: ['clothes'],
              shows: ['ku'],
              act: ['coverEyes', 'shocked'],
              says: '别拽，里面是夏天',
            },
            {
              name: '肚子',
              at: 'belly',
              deeper: '隔着西装不算，有本事拉下来',
              shows: ['quan'],
              act: ['dance', 'shy'],
              says: '开学典礼，我打算漂着讲',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '校长，您带头，我们跟着漂'],
    },
  ],
  game: {
    tong1: figure(
      person('schoolgirl', { acts: { ...classmate.acts, at_2: { motion: 'coverEars', mood: 'worried' } } }),
      { at: [-95, -215], scale: 0.6 },
    ),
    before_7: group({
      after_6: group(
        {
          arch: picture(gate, { at: [0, 20] }),
          school: words('第一小学', { letters: 46, color: '#ffe9a8' }, { at: [0, 234] }),
        },
        { hidden },
      ),
      tong2: figure(person('schoolboy', { hair: 'spiky', ...classmate }), { at: [-20, -215], scale: 0.6 }),
    }),
    mainSk: figure(
      person('schoolboy', {
        acts: {
          at_win2: { motion: 'clap', mood: 'joy' },
          at_win3: { motion: 'still', mood: 'shocked' },
          at_lose: { motion: 'still', mood: 'sad' },
        },
      }),
      {
        at: [-230, -395],
        scale: 1.15,
        has: SHOWS_COUNT, // the faces of those who are done count, as not all has to be found
      },
    ),
    after_found_511: group({ before_6: picture('drip', { stands: [305, -395], size: 130 }) }, { hidden }),
    after_win3: figure(person('mother', { hair: 'messy', acts: { animation: { motion: 'stomp', mood: 'dizzy' } } }), {
      at: [120, -395],
      scale: 0.94,
      hidden,
    }),
  },
});
