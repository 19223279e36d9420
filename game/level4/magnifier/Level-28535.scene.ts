// Seven daughters, seven suitors, and a mother with a magnifying glass. Whoever impresses everybody has a
// toy boat in his pocket; the last one is her youngest. The daughters had rather thought of moving out.

import { drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

/**
 * Shorthand for slots that wait for a secret. Leaving it out changes the puzzle: the ink spots
 * `hui` of the fourth suitor have no `hidden`, so they are seen from the start and the water of
 * secret 413 takes them away, while the mud `mo` below them stays out of sight until 414.
 */
const hidden = true;
/**
 * Shared by the sixth suitor's two chats so that they cover each other exactly. `liao` has z 93
 * and lies over `cui` with z 92. Once secret 614 is found both are on show, but the hearts hide
 * the horse, the clock and the money bag. Secret 615 then hides `liao`, and the true chat is left
 * in the same spot. With different places or a swapped z the true one would peep out too soon.
 */
const ON_CHEST = { at: 'chest', size: 185, dy: 30 } as const;

/**
 * Kept in a constant because the inky water below needs both its drawing and its box. That version
 * swaps two colours by their exact text, and `replace` with a string changes just the first match
 * of each. If the basin is ever drawn in other colours, nothing fails: the text is simply not
 * found, and the fourth suitor's water stays blue while he wonders why it went black.
 */
const basin = drawProp('basin', { full: 1 });
const inkyWater = drawing(() => basin.svg().replace('#8fdcff', '#3a3346').replace('#e3f7ff', '#6b6478'), basin.box);

/** A phone with three messages. */
const chat = (...[first, second, third]: readonly [PropName, PropName, PropName]) =>
  collage(
    [drawProp('phone', { show: 'icon:white-circle' }), 0, 260, 520],
    [first, 0, 395, 120],
    [second, 0, 260, 120],
    [third, 0, 125, 120],
  );

/**
 * Some secrets build on others. `after: [1, 2]` holds back the fifth suitor's turn and the sixth
 * one's pocket until the first two secrets are found, and `deeper` marks what lies beneath
 * another, mostly with a line for those who try too soon. `tang` is two things: in `by` the
 * lollipop tool, in `shows` the slot in his hand. The pair in `after_win` repeats the looks of the
 * second and fifth suitor, the two with `right: 0`; change a coat or prop there and it must change
 * here too. `found3`, `found4` and `at_bye_5` also count by position.
 */
export default underGlass({
  id: 28535,
  name: '七个女儿选女婿',
  title: '照清楚七位，再定女婿',
  levelType: '真假',
  view: { at: [-40, 10], width: 640 },
  waits: 'first',
  covers: 'come',
  buttons: ['做女婿', '送客'],
  tools: { shui: [drawProp('basin', { full: 1 }), '洗脸水'], tang: ['icon:lollipop', '棒棒糖'] },
  voice: 'man',
  bubbles: {
    talk1: { at: [-230, 100], who: 'mainSk' },
    talk2: { at: [85, 130], who: 'after_win2', tail: 'right' },
  },
  lines: {
    start: ['talk1', '七个闺女，今天来了七位'],
    start2: ['talk1', '嘴上说的不算，我照照'],
    nothing: ['one', '阿姨，那里是痒痒肉'],
    wrong: ['talk1', '等下，他没自己说的那样好吧'],
    wrong_2: ['talk1', '我这眼神，镜子也救不了'],
    wrong_3: ['talk1', '又留下一个，家里椅子不够了'],
    lose: ['talk1', '闺女们都不满意，搬帐篷里去了'],
    win: ['talk1', '两个好女婿，都搬进来住'],
    win2: ['talk2', '妈，我们是想搬出去'],
    win3: ['talk1', '行，那我跟着搬'],
  },
  vain: {
    tool_shui: ['talk1', '这盆水，给脸花的洗脸用'],
    tool_tang: ['talk1', '糖留着，谁嘴馋一看就知道'],
    spot513: ['talk1', '拉他往右转，我看看后面'],
  },
  checks: [
    {
      title: '大女儿',
      hello: ['talk1', '大女儿这位，是个老板'],
      people: [
        {
          who: person('boss', {
            color: 'gold',
            slots: {
              guang: { hair: 'balding', color: 'grey', hidden },
              ka: { icon: 'hot-beverage', at: 'handLeft', size: 90 },
              bei: { icon: 'draw:thermos', at: 'handLeft', size: 110, hidden },
              zhen: { icon: 'draw:pillow', at: 'chest', size: 130, dy: 50, z: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '头发',
              at: 'head',
              hides: ['hair'],
              shows: ['guang'],
              act: ['still', 'shy'],
              says: '头发在车里等我，它怕生',
            },
            {
              name: '咖啡杯',
              at: 'left',
              hides: ['ka'],
              shows: ['bei'],
              act: ['still', 'worried'],
              says: '咖啡苦，这是枸杞水',
            },
            {
              name: '肚子',
              at: 'chest',
              shows: ['zhen'],
              act: ['handsOnHips', 'smug'],
              says: '老板都得有肚子，我缝了一个',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '慢走，枕头别掉楼梯上'],
    },
    {
      title: '二女儿',
      hello: ['talk1', '二女儿这位，一句话不说'],
      people: [
        {
          who: person('clerk', {
            color: 'brown',
            mood: 'shy',
            slots: {
              bao: { icon: 'briefcase', at: 'handLeft', size: 110 },
              wa: { icon: 'draw:babyBundle', at: 'handLeft', size: 120, hidden },
              li: { icon: 'wrapped-gift', at: 'handRight', size: 100 },
              zhi: { icon: 'draw:carton', at: 'handRight', size: 110, hidden },
              zhao: { icon: 'draw:photo', at: 'chest', size: 130, dy: 40, z: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '胸口',
              at: 'chest',
              shows: ['zhao'],
              act: ['still', 'love'],
              says: '大学毕业照，我站她旁边，没敢说话',
            },
            {
              name: '公文包',
              at: 'left',
              hides: ['bao'],
              shows: ['wa'],
              act: ['still', 'shy'],
              says: '我姐加班，娃我带，嘘，刚睡',
            },
            {
              name: '礼盒',
              at: 'right',
              hides: ['li'],
              shows: ['zhi'],
              act: ['still', 'worried'],
              says: '纸壳是捡的，里面的汤是炖的',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '娃给我抱抱，人也坐下'],
      no: ['talk1', '好的送走了，他把汤也端走了'],
    },
    {
      title: '三女儿',
      hello: ['talk1', '三女儿这位，十八岁，房子二百平'],
      people: [
        {
          who: person('athlete', {
            slots: {
              fang: { icon: 'house', at: 'handRight', size: 110 },
              peng: { icon: 'draw:tent', at: 'handRight', size: 110, hidden },
              zheng: { icon: 'identification-card', at: 'handLeft', size: 100, hidden },
              qiu: { icon: 'balloon', at: 'chest', size: 130, dy: 30, z: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '左边的手',
              at: 'left',
              shows: ['zheng'],
              act: ['still', 'worried'],
              says: '三十八，中间二十年我在健身',
            },
            {
              name: '房子',
              at: 'right',
              hides: ['fang'],
              shows: ['peng'],
              act: ['still', 'shy'],
              says: '零点五平，站着睡，宽敞得很',
            },
            { name: '胸肌', at: 'chest', shows: ['qiu'], act: ['scared', 'worried'], says: '别碰，碰了要漏' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '往家飘吧，今天顺风'],
    },
    {
      title: '四女儿',
      hello: ['talk1', '四女儿这位，写了一千首诗'],
      people: [
        {
          who: person('scholar', {
            slots: {
              chou: { icon: 'draw:stinkCloud', at: 'feet', size: 170, z: 95, hidden },
              la: { icon: 'draw:rubbishBag', at: 'handLeft', size: 120, hidden },
              hui: { look: 'inkSpots' },
              pen: { icon: inkyWater, at: 'handRight', size: 120, hidden },
              mo: { look: 'facePaint', color: 'brown', hidden },
            },
          }),
          secrets: [
            { name: '鞋子', at: 'feet', shows: ['chou'], act: ['still', 'smug'], says: '走了一千里路，路都在鞋里' },
            {
              name: '左边的袖子',
              at: 'left',
              shows: ['la'],
              act: ['give', 'shy'],
              says: '这不是垃圾，是还没写好的诗',
            },
            { name: '他的脸', at: 'face', by: 'shui', hides: ['hui'], shows: ['pen'], says: '哎呀，水怎么黑了' },
            {
              name: '洗过的脸',
              at: 'face',
              deeper: '先给我洗把脸',
              hides: ['pen'],
              shows: ['mo'],
              act: ['still', 'shocked'],
              says: '别再洗了，这是我敷的泥巴',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '诗留下，鞋快带走'],
    },
    {
      title: '五女儿',
      hello: ['talk1', '五女儿这位蒙着脸，我先报个警'],
      people: [
        {
          who: person('thief', {
            hair: 'short',
            hairColor: 'brown',
            acts: {
              found3: { motion: 'still', view: 'back' },
              found4: { motion: 'still', view: 'back' },
              at_bye_5: { motion: 'still', mood: 'shy', hides: ['mask', 'hen'] },
            },
            slots: {
              hen: { icon: 'draw:scratches', at: 'behind', size: 120, dy: 66, hidden },
              yan: { icon: 'canned-food', at: 'handLeft', size: 80, hidden },
              mao: { icon: 'cat', at: 'handRight', size: 120, hidden },
            },
          }),
          secrets: [
            {
              name: '右边的袖子',
              at: 'right',
              shows: ['mao'],
              act: ['still', 'love'],
              says: '老五捡的猫，您不让养，我养着',
            },
            {
              name: '左边的袖子',
              at: 'left',
              shows: ['yan'],
              act: ['still', 'shy'],
              says: '烟早戒了，钱都买了猫罐头',
            },
            {
              name: '他的身子',
              at: 'behind',
              by: 'right',
              deeper: '阿姨，后面真没东西',
              after: [1, 2],
              hides: ['mask'],
              says: '转过来就转过来，后面也脸红',
            },
            {
              name: '后背',
              at: 'chest',
              deeper: '别光照胸口，袖子和后背呢',
              shows: ['hen'],
              says: '猫挠的，三十六道，它喜欢我',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '原来是你，猫也进来吧'],
      no: ['talk1', '好的送走了，猫也跟他走了'],
    },
    {
      title: '六女儿',
      hello: ['talk1', '六女儿这位是王子，骑白马来的'],
      people: [
        {
          who: person('prince', {
            slots: {
              jie: { icon: 'ring', at: 'handRight', size: 90, hidden },
              chun: { look: 'kissMark', hidden },
              ji: { icon: 'mobile-phone', at: 'handLeft', size: 90, hidden },
              liao: { icon: chat('icon:red-heart', 'icon:kiss-mark', 'icon:rose'), ...ON_CHEST, z: 93, hidden },
              cui: { icon: chat('icon:horse', 'icon:alarm-clock', 'icon:money-bag'), ...ON_CHEST, z: 92, hidden },
            },
            // The chat as he would have it lies over the true one, and the glass sees through it.
            acts: { found4: { motion: 'still', mood: 'worried', shows: ['liao'] } },
          }),
          secrets: [
            {
              name: '右边的手',
              at: 'right',
              shows: ['jie'],
              act: ['give', 'shy'],
              says: '戒指是买汉堡送的，加五块还有王冠',
            },
            {
              name: '脸',
              at: 'face',
              shows: ['chun'],
              act: ['still', 'worried'],
              says: '口红印是奶奶亲的，她劲大',
            },
            {
              name: '左边的口袋',
              at: 'left',
              by: 'left',
              orTap: true,
              deeper: '口袋里没啥，别掏',
              after: [1, 2],
              shows: ['ji'],
              says: '手机，王子也得交话费',
            },
            { name: '手机', at: 'left', by: 'tap', deeper: true, shows: ['cui'], says: '叮，叮叮，叮' },
            {
              name: '聊天记录',
              at: 'chest',
              deeper: '别照了，秘密都在手机里',
              hides: ['liao'],
              act: ['still', 'worried'],
              says: '都是公园催我，马超时了',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '快把马还了，一分钟两块呢'],
    },
    {
      title: '七女儿',
      hello: ['talk1', '七女儿这位，胡子挺有派头'],
      people: [
        {
          who: person('man', {
            wears: 'suit',
            color: 'plum',
            mood: 'smug',
            slots: {
              beard: { look: 'moustache', color: 'black' },
              chang: { hair: 'twinTails', color: 'black', hidden },
              tang: { icon: 'lollipop', at: 'handRight', size: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '他手上',
              at: 'face',
              by: 'tang',
              shows: ['tang'],
              act: ['still', 'joy'],
              says: '草莓味的，你咋知道我爱吃',
            },
            {
              name: '头发和胡子',
              at: 'face',
              deeper: '头发胡子都是真的，别照',
              hides: ['hair', 'beard'],
              shows: ['chang'],
              act: ['wave', 'shy'],
              says: '妈，是我，老七，我谁也不嫁',
            },
          ],
          kept: person('girl', { hair: 'twinTails', hairColor: 'black' }),
        },
      ],
      right: 1,
      bye: ['talk1', '你爸的西装挂回去，洗手吃饭'],
      no: ['talk1', '自己闺女，做什么女婿'],
    },
  ],
  game: {
    place: picture(backdrop('livingRoom')),
    mainSk: figure(
      person('mother', {
        color: 'wine',
        hair: 'bun',
        hairColor: 'grey',
        slots: { age: { look: 'wrinkles' } },
        acts: {
          at_win: { motion: 'clap', mood: 'joy' },
          at_win2: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'thumbsUp', mood: 'happy' },
          at_lose: { motion: 'still', mood: 'sad' },
        },
      }),
      { at: [-230, -395], scale: 0.84 },
    ),
    after_lose: picture('tent', { stands: [130, -395], size: 300, hidden }),
    after_win: group(
      {
        er: figure(
          person('clerk', {
            color: 'brown',
            mood: 'shy',
            slots: { wa: { icon: 'draw:babyBundle', at: 'handLeft', size: 120 } },
          }),
          { at: [-50, -310], scale: 0.72 },
        ),
        wu: figure(
          person('thief', {
            mood: 'happy',
            slots: { mao: { icon: 'cat', at: 'handRight', size: 120 } },
            acts: { animation: { motion: 'idle', mood: 'happy', hides: ['mask'] } }, // he has taken it off
          }),
          {
            at: [245, -310],
            scale: 0.72,
          },
        ),
      },
      { hidden },
    ),
    after_win2: figure(
      person('woman', {
        color: 'teal',
        hair: 'ponytail',
        acts: { animation: { motion: 'pray', mood: 'worried' }, at_win3: { motion: 'cry', mood: 'cry' } },
      }),
      {
        at: [85, -395],
        scale: 0.9,
        hidden,
      },
    ),
  },
});
