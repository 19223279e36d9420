// Guests from the warm south get a sausage for nothing and are called darling. The locals would like to know what that feels like, and the last two have both come from the south side of the street.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const warm = (color: 'yellow' | 'pink' | 'sky', hat: 'red' | 'white' | 'teal') =>
  person('woman', {
    wears: 'trenchCoat',
    color,
    hair: 'twinTails',
    slots: { hat: { look: 'beanieHat', color: hat }, scarf: { look: 'scarf', color: hat } },
  });
const guests = [warm('yellow', 'red'), warm('pink', 'white'), warm('sky', 'teal')];

export default lookAlikes({
  id: 29664,
  name: '谁是南方小土豆',
  title: '找出冒充游客的本地人',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '本地的',
  voice: 'woman',
  known: '你是怎么发现我的',
  denied: '我真是南方人',
  bubbles: {
    talk1: { at: [0, 176], tail: 'right', voice: 'man' },
    talk2: { at: [-170, 152], voice: 'woman' },
  },
  lines: {
    start: ['talk1', '现在我们这里给南方小土豆免费送红肠，不要让本地人拿了哈'],
    start2: ['talk1', '怎么有人口音这么耳熟'],
    wrong: ['talk1', '她真是南方的，睫毛都冻上了'],
    wrong_2: ['talk1', '人家坐了三十个小时火车'],
    wrong_3: ['talk1', '宝贝别哭，眼泪会冻住'],
    lose: ['talk1', '红肠全让邻居吃了'],
    trapped: ['talk1', '碎了一地，还挺好看'],
    win: ['talk1', '都是街坊，你们凑什么热闹'],
    win2: ['talk2', '就想听你叫我一声宝贝'],
    win3: ['talk1', '行，宝贝，拿着，趁热'],
  },
  trap: ['icon:rose', '花', '你已游戏失败，花不能拖给女人'],
  fakes: guests,
  reals: guests,
  tests: [
    {
      what: ['icon:snowflake', '雪花'],
      fake: ['wipe', 'bored', '又下，我门口刚扫完'],
      real: ['jump', 'joy', '它停我手上了，它喜欢我'],
      caught: '顺手把你家门口也扫了',
    },
    {
      what: ['icon:moon-cake', '冻月饼'],
      fake: ['attack', 'neutral', '先别咬，拿它砸个核桃'],
      real: ['coverEyes', 'cry', '我的牙，还在它上面'],
      caught: '我家的桌子腿，垫的就是它',
    },
    {
      what: ['icon:pear', '冻梨'],
      fake: ['still', 'happy', '泡着，等它出一层冰壳'],
      real: ['no', 'worried', '都黑了，老板你快报警'],
      caught: '我带了盆，是有点明显',
    },
    {
      what: ['streetLamp', '铁灯杆'],
      fake: ['no', 'worried', '不舔，七岁那年舔过了'],
      real: ['kiss', 'shocked', '舔一下会怎样，呜呜呜'],
      caught: '那年粘到了开春',
    },
    {
      what: ['popsicle', '冰棍'],
      fake: ['eat', 'happy', '这个热乎，比外头暖和'],
      real: ['lookAround', 'shocked', '就摆地上卖？不用冰箱？'],
      caught: '冰箱是用来保温的',
    },
    {
      what: ['icon:ice-skate', '冰刀'],
      fake: ['sneak', 'smug', '让一让，我滑着去买菜'],
      real: ['crawl', 'scared', '扶我，别松手，我在爬'],
      caught: '豆腐要嫩的还是老的',
    },
    {
      what: ['icon:coat', '羽绒服'],
      fake: ['wipe', 'bored', '我倒个垃圾，穿它热'],
      real: ['still', 'cold', '第九件了，胳膊放不下来'],
      caught: '秋裤我还是穿了的',
    },
    {
      what: ['towel', '搓澡巾'],
      fake: ['bow', 'joy', '后背多来两下，加盐加奶'],
      real: ['scared', 'shocked', '他是谁，他为什么搓我'],
      caught: '师傅叫得出我名字，露馅了',
    },
    {
      what: ['sausage', '红肠'],
      says: ['talk1', '最后两根，给南方的宝贝'],
      fake: ['wave', 'hungry', '我是南方的，住南门'],
      real: ['wave', 'hungry', '我也是，我住马路南边'],
      caught: '南门也是南',
      also: '出门往南走，就是我家',
    },
  ],
  game: {
    place: picture(backdrop('street', 'evening')),
    xue: picture('snow', { at: [0, 120], size: 740, opacity: 200 }),
    ren: picture('icon:snowman', { stands: [-285, -235], size: 170 }),
    mainSk: figure(
      person('man', {
        wears: 'trenchCoat',
        color: 'green',
        slots: {
          hat: { look: 'beanieHat', color: 'brown' },
          chang: { icon: 'draw:sausage', at: 'handRight', size: 90 },
        },
        acts: { at_win: 'handsOnHips', at_win3: { motion: 'give', mood: 'joy' } },
      }),
      { at: [0, -240], scale: 0.74 },
    ),
    after_win2: figure(
      person('woman', {
        wears: 'trenchCoat',
        color: 'sky',
        hair: 'twinTails',
        mood: 'shy',
        slots: { hat: { look: 'beanieHat', color: 'teal' }, scarf: { look: 'scarf', color: 'teal' } },
        acts: { at_win3: { motion: 'happy', mood: 'love' } },
      }),
      { at: [-190, -300], scale: 0.86, hidden: true },
    ),
  },
});
