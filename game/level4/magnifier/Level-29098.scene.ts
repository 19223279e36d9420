// An inspector looks into the scales of a market. Somebody weighs his thumb along, somebody the stones in
// the fish. At the last stall there is far too much in the bag, and he is told who has lost two pounds.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

/**
 * Shorthand for the slots and groups that start out of sight. In every check the left hand holds
 * two slots, the innocent-looking one visible and the telling one hidden, and the first secret
 * swaps them by naming one in `hides` and the other in `shows`. Leaving this off the second would
 * draw both in the same hand from the start. The right-hand finds have nothing to replace, so
 * those secrets only use `shows`.
 */
const hidden = true;
/**
 * A fish with a water bottle in its belly, made as one picture so that a single slot can hold it.
 * The entries give a picture, its offset and its size: the bottle, 84 wide about x = 4, spans -38
 * to 46 and so stays within the fish's -65 to 65. The fishmonger's slot `shui` shows it at 150
 * where the plain fish had 130, which makes the fish look swollen when the secret is found.
 */
const FULL_FISH = collage(['icon:fish', 0, 0, 130], ['waterBottle', 4, 6, 84]);
/**
 * Three eggs overlapping in one picture: the outer two, 76 wide at -34 and 34, reach from -72 to
 * 72, and the larger third sits lower in the middle, across the gap between them. It takes the
 * basket's place in the old woman's left hand at the same size, 120, so the swap doesn't make her
 * load jump in scale.
 */
const EGGS = collage(['icon:egg', -34, 0, 76], ['icon:egg', 34, 0, 76], ['icon:egg', 0, 14, 84]);
/** What is sold there, and the scales that all of it is about. */
const stall = (...goods: readonly string[]) =>
  picture(drawProp('stall', { inside: [...goods, 'balance-scale'] }), { stands: [125, -330], size: 420 });

/**
 * `right` is 0, 整改, for all five stalls, even those that give too much, so the third and fifth
 * checks carry their own `no` line for letting them pass. One stall is to be seen at a time:
 * `before_2` covers the first, and then each `after_` group wraps a `before_` one, so the fish
 * stall lasts from check 2 until check 3. Only the outer group is `hidden`; the last has no inner
 * limit and stays. `dianhua` and `talk1` share place and speaker, but the first has the caller's
 * voice, and the phone goes at `start2`, when she speaks herself.
 */
export default underGlass({
  id: 29098,
  name: '缺斤少两的摊',
  title: '查五个摊，秤准不准',
  levelType: '真假',
  view: { at: [-40, 10], width: 640 },
  waits: 'first',
  reacts: { caught: ['stomp', 'cry'], wronged: ['angry', 'angry'], spared: ['laugh', 'joy'] },
  returns: true,
  opening: backdrop('office'),
  buttons: ['整改', '合格'],
  voice: 'woman',
  bubbles: {
    dianhua: { at: [-230, 100], who: 'mainSk', voice: 'oldMan' },
    talk1: { at: [-230, 100], who: 'mainSk' },
    talk2: { at: [120, 140], who: 'after_win2', tail: 'right' },
  },
  lines: {
    start: ['dianhua', '最近的地摊生意缺乏监管，你过去检查一下，看看有没有问题'],
    start2: ['talk1', '有人买了一斤虾，回家剩三只'],
    nothing: ['one', '领导，我这儿可没缺斤短两'],
    wrong: ['talk1', '坏了，人家笑得比秤还歪'],
    wrong_2: ['talk1', '又放过一个，秤都不好意思了'],
    wrong_3: ['talk1', '大妈们瞪我了，我低头写字'],
    lose: ['talk1', '市场乱套了，一斤只剩三两'],
    win: ['talk1', '五个摊查完，都准了'],
    win2: ['talk2', '还有一个缺两斤的，没查'],
    win3: ['talk2', '就是你，回家吃饭'],
  },
  checks: [
    {
      hello: ['talk1', '西瓜摊，这瓜敲着不对'],
      people: [
        {
          who: person('farmer', {
            slots: {
              gua: { icon: 'draw:melon', at: 'handLeft', size: 120 },
              shi: { icon: 'rock', at: 'handLeft', size: 110, hidden },
              shou: { icon: 'balance-scale', at: 'handRight', size: 120, hidden },
            },
          }),
          secrets: [
            {
              name: '西瓜',
              at: 'left',
              hides: ['gua'],
              shows: ['shi'],
              act: ['carry', 'worried'],
              says: '石头的，这个品种，籽大',
            },
            { name: '右边的手', at: 'right', shows: ['shou'], act: ['still', 'shy'], says: '拇指放秤上，是给它暖暖' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '拇指拿走，它又不卖'],
    },
    {
      hello: ['talk1', '鱼摊，鱼怎么鼓着肚子'],
      people: [
        {
          who: person('worker', {
            slots: {
              yu: { icon: 'fish', at: 'handLeft', size: 130 },
              shui: { icon: FULL_FISH, at: 'handLeft', size: 150, hidden },
              qian: { icon: 'coin', at: 'handRight', size: 80, hidden },
            },
          }),
          secrets: [
            {
              name: '鱼',
              at: 'left',
              hides: ['yu'],
              shows: ['shui'],
              act: ['still', 'shy'],
              says: '鱼嘛，当然一肚子水',
            },
            {
              name: '右边的手',
              at: 'right',
              shows: ['qian'],
              act: ['lookAround', 'worried'],
              says: '鱼还吞了硬币，补铁',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '鱼先吐干净，再上秤'],
    },
    {
      hello: ['talk1', '鸡蛋摊，奶奶，您这秤也不准'],
      people: [
        {
          who: person('oldWoman', {
            color: 'teal',
            slots: {
              lan: { icon: 'basket', at: 'handLeft', size: 120 },
              dan: { icon: EGGS, at: 'handLeft', size: 120, hidden },
              zhi: { icon: 'memo', at: 'handRight', size: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '篮子',
              at: 'left',
              hides: ['lan'],
              shows: ['dan'],
              act: ['give', 'happy'],
              says: '买十个，我总数成十三个',
            },
            {
              name: '右边的手',
              at: 'right',
              shows: ['zhi'],
              act: ['still', 'shy'],
              says: '这是欠账，都是我欠人家的笑脸',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '多给也是不准，奶奶，您别亏着'],
      no: ['talk1', '不查她，她明天倒贴篮子'],
    },
    {
      hello: ['talk1', '豆腐摊，闻着不错'],
      people: [
        {
          who: person('woman', {
            wears: 'overalls',
            color: 'white',
            slots: {
              fu: { icon: 'draw:tofu', at: 'handLeft', size: 120 },
              hai: { icon: 'sponge', at: 'handLeft', size: 120, hidden },
              chi: { icon: 'straight-ruler', at: 'handRight', size: 110, hidden },
            },
          }),
          secrets: [
            {
              name: '豆腐',
              at: 'left',
              hides: ['fu'],
              shows: ['hai'],
              act: ['wipe', 'worried'],
              says: '这块耐煮，煮完还能洗碗',
            },
            { name: '右边的手', at: 'right', shows: ['chi'], act: ['write', 'smug'], says: '我按长度卖，没说按斤' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '怪不得我家那锅，越煮越香皂'],
    },
    {
      hello: ['talk1', '最后一摊，面，怎么是你'],
      people: [
        {
          who: person('mother', {
            color: 'pink',
            slots: {
              mian: { icon: 'steaming-bowl', at: 'handLeft', size: 110 },
              da: { icon: 'draw:pot', at: 'handLeft', size: 150, hidden },
              ji: { icon: 'poultry-leg', at: 'handRight', size: 110, hidden },
            },
          }),
          secrets: [
            {
              name: '面碗',
              at: 'left',
              hides: ['mian'],
              shows: ['da'],
              act: ['give', 'worried'],
              says: '写的是一两，你那碗我下了半斤',
            },
            { name: '右边的手', at: 'right', shows: ['ji'], act: ['still', 'love'], says: '底下还埋了个鸡腿，别声张' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '老婆，多了也得改，回家我洗碗'],
      no: ['talk1', '自家人不查，大妈们要拿葱扔我'],
    },
  ],
  game: {
    place: picture(backdrop('street')),
    before_2: stall('melon', 'melon', 'melon'),
    after_2: group({ before_3: stall('fish', 'tropical-fish', 'fish') }, { hidden }),
    after_3: group({ before_4: stall('egg', 'egg', 'egg') }, { hidden }),
    after_4: group(
      {
        before_5: group({
          tan: stall(),
          fu1: picture('tofu', { stands: [-10, -188], size: 76 }),
          fu2: picture('tofu', { stands: [75, -188], size: 76 }),
        }),
      },
      { hidden },
    ),
    after_5: group({ mian: stall('steaming-bowl', 'spaghetti', 'steaming-bowl') }, { hidden }),
    mainSk: figure(
      person('clerk', {
        color: 'navy',
        build: 'slim',
        slots: {
          ben: { icon: 'clipboard', at: 'handLeft', size: 90 },
          before_start2: { icon: 'mobile-phone', size: 60 },
        },
        acts: {
          animation: 'phone',
          at_start2: 'idle',
          at_lose: { motion: 'still', mood: 'worried' },
          at_win: 'thumbsUp',
          at_win2: { motion: 'lookAround', mood: 'worried' },
          at_win3: { motion: 'still', mood: 'shy' },
        },
      }),
      { at: [-230, -395], scale: 0.84 },
    ),
    after_win2: figure(
      person('mother', {
        color: 'pink',
        acts: { animation: 'handsOnHips', at_win3: { motion: 'give', mood: 'love' } },
      }),
      {
        at: [120, -395],
        scale: 0.94,
        hidden,
      },
    ),
  },
});
