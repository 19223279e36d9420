// The school play needs eighteen little heroes with wheels of fire, and half of those who have come are real ones. A mother has to pick up her son. She takes the one who has done his homework.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const hero = (color: 'red' | 'orange' | 'pink') =>
  person('boy', {
    wears: 'robe',
    color,
    hair: 'buns',
    hairColor: 'black',
    slots: {
      lun1: { icon: 'draw:fireWheel', at: 'feet', size: 80, dx: -40 },
      lun2: { icon: 'draw:fireWheel', at: 'feet', size: 80, dx: 40 },
    },
  });
const heroes = [hero('red'), hero('orange'), hero('pink')];

export default lookAlikes({
  id: 30638,
  name: '哪个哪吒是假的',
  title: '找出九个假哪吒',
  levelType: '真假',
  view: { at: [0, 35], width: 660 },
  pick: '假的',
  voice: 'boy',
  denied: '我真会飞，就是今天没劲',
  bubbles: {
    talk1: { at: [0, 176], tail: 'right', voice: 'woman' },
    talk2: { at: [170, 100], tail: 'right', voice: 'boy' },
  },
  lines: {
    start: ['talk1', '我来接儿子，怎么有十八个'],
    start2: ['talk1', '有九个是演的，真的那个闯祸'],
    wrong: ['talk1', '这个是真的，地板都让他踩着了'],
    wrong_2: ['talk1', '你惹他干嘛，海又开锅了'],
    wrong_3: ['talk1', '真的飞走了，屋顶你来赔'],
    lose: ['talk1', '剩下的都在等妈妈，我先走了'],
    win: ['talk1', '好了，真的假的分开站'],
    win2: ['talk1', '写完作业的那个，跟妈回家'],
    win3: ['talk2', '娘，我才是你亲生的'],
    win4: ['talk1', '娘知道，所以才选他'],
  },
  fakes: heroes,
  reals: heroes,
  unmasked: [
    person('schoolboy', { mood: 'shy' }),
    person('schoolboy', { hair: 'spiky', mood: 'shy' }),
    person('schoolboy', { hair: 'curly', hairColor: 'brown', mood: 'shy' }),
  ],
  tests: [
    {
      what: ['shuttlecock', '毽子'],
      fake: ['kick', 'worried', '一个，两个，没了'],
      real: ['kick', 'joy', '踢上去了，明年下来'],
      caught: '我体育刚及格',
    },
    {
      what: ['icon:battery', '充电器'],
      fake: ['nod', 'happy', '正好，轮子快不亮了'],
      real: ['laugh', 'smug', '我这烧的是真火，你裤子着了'],
      caught: '还是声控的，拍手就转',
    },
    {
      what: ['icon:water-wave', '一片海'],
      fake: ['scared', 'worried', '等下，我套个鸭子游泳圈'],
      real: ['knock', 'smug', '龙王在家吗，出来玩'],
      caught: '鸭子漏气了，抱我',
    },
    {
      what: ['exerciseBook', '作业本'],
      fake: ['give', 'shy', '写完了，顺便预习了下学期'],
      real: ['lookAround', 'worried', '烧了，不小心，连烧三本'],
      caught: '糟了，我太乖了',
    },
    {
      what: ['hulaHoop', '圈圈'],
      fake: ['dance', 'happy', '转起来了，你看我腰'],
      real: ['throw', 'joy', '飞出去了，谁家在喊'],
      caught: '这是妈妈减压用的',
    },
    {
      what: ['icon:megaphone', '喇叭'],
      says: ['talk1', '喊一声爸爸'],
      fake: ['shout', 'joy', '爸，下班带只炸鸡'],
      real: ['no', 'scared', '不喊，他手里有座塔'],
      caught: '要辣的，谢谢爸',
    },
    {
      what: ['lotusRoot', '莲藕'],
      fake: ['eat', 'happy', '凉拌的好吃，脆'],
      real: ['scared', 'shocked', '放下，那是我备用的胳膊'],
      caught: '对不起，我吃了你一节手指',
    },
    {
      what: ['icon:gloves', '手套'],
      fake: ['happy', 'happy', '一双正好'],
      real: ['think', 'neutral', '三双，再来三顶帽子'],
      caught: '我就俩胳膊，够写作业了',
    },
    {
      what: ['icon:receipt', '赔偿单'],
      fake: ['coverEyes', 'cry', '不是我，我那天在上奥数'],
      real: ['nod', 'smug', '桌子我赔，龙宫不赔'],
      caught: '奥数班能给我作证',
    },
  ],
  game: {
    place: picture(backdrop('stage')),
    mainSk: figure(
      person('mother', {
        wears: 'palace',
        color: 'purple',
        hair: 'palace',
        hairColor: 'black',
        acts: { at_win2: { motion: 'hug', mood: 'love' }, at_win4: { motion: 'pray', mood: 'worried' } },
      }),
      { at: [0, -240], scale: 0.74 },
    ),
    after_win: figure(person('schoolboy', { mood: 'happy', acts: { at_win2: { motion: 'wave', mood: 'joy' } } }), {
      at: [-190, -300],
      scale: 0.86,
      hidden: true,
    }),
    after_win2: figure(
      person('boy', {
        wears: 'robe',
        color: 'red',
        hair: 'buns',
        hairColor: 'black',
        acts: { animation: { motion: 'still', mood: 'shocked' }, at_win4: { motion: 'cry', mood: 'cry' } },
      }),
      { at: [190, -300], scale: 0.86, hidden: true },
    ),
  },
});
