// The emperor has twice as many consorts as yesterday. The real ones have their secrets too; they say "臣妾", impostors don't.

import { animal, person } from '../../../art/index.ts';
import { backdrop } from '../../../workshop/kit/index.ts';
import { pairInspection } from './pairInspection.scene.ts';

const consort = (color: 'pink' | 'sky' | 'green' | 'yellow' | 'purple' | 'orange' | 'teal' | 'red', look = {}) =>
  person('consort', { color, ...look });
const holds = (icon: string, size = 115) => ({ held: { icon, at: 'chest', size, dy: 62, z: 70 } }) as const;

export default pairInspection({
  id: 28651,
  name: '皇上火眼金睛',
  title: '选出真爱妃',
  loses: { at: 'end', tells: 'last' },
  levelType: '真假',
  view: { at: [0, 30], width: 620 },
  place: backdrop('palace'),
  host: person('emperor', { mood: 'worried', acts: { animation2: { motion: 'cry', mood: 'cry' } } }),
  start: '爱妃怎么都成双了，两个都照照',
  win: '真的都在，朕的月钱发不起了',
  lose: '朕这火眼金睛，原来是老花眼',
  steps: [
    {
      seen: consort('pink'),
      right: consort('pink', { mood: 'joy', pose: 'hold', slots: holds('poultry-leg', 120) }),
      other: animal('fox', { mood: 'smug' }),
      says: ['臣妾就垫垫肚子，晚饭照吃', '尾巴是借来的，别拽', '皇上，鸡腿分您一半', '皇上，您再照仔细点'],
      tip: '拖动放大镜到两位妃子，|点击放大镜，|选吃鸡腿的',
    },
    {
      seen: consort('sky'),
      right: person('consort', { wears: 'pyjamas', mood: 'sleepy' }),
      other: person('eunuch'),
      says: ['臣妾里面是睡衣，方便下班', '娘娘请假了，我来顶一天', '皇上，那臣妾先回去睡了', '皇上，您是闭着眼选的吧'],
      tip: '拖动放大镜到两位妃子，|点击放大镜，|选穿睡衣的',
    },
    {
      seen: consort('green'),
      right: consort('green', {
        mood: 'shy',
        pose: 'hold',
        slots: { spots: { look: 'freckles' }, bags: { look: 'eyeBags' }, ...holds('lipstick', 90) },
      }),
      other: person('undead'),
      says: [
        '臣妾起晚了，妆还在路上',
        '外面好冷呀，让我站会嘛',
        '皇上不嫌弃，臣妾明天也不化了',
        '皇上，放大镜拿反了吧',
      ],
      tip: '拖动放大镜到两位妃子，|点击放大镜，|选没化妆的',
    },
    {
      seen: consort('yellow'),
      right: consort('yellow', { mood: 'wink', pose: 'hold', slots: holds('bubble-tea', 110) }),
      other: person('thief', { slots: { ping: { icon: 'amphora', at: 'handRight', size: 110 } } }),
      says: ['臣妾买奶茶，第二杯半价', '我拿个花瓶就走', '皇上，第二杯给您留着呢', '皇上，选这么快干嘛'],
      tip: '拖动放大镜到两位妃子，|点击放大镜，|选喝奶茶的',
    },
    {
      seen: consort('purple'),
      right: consort('purple', { mood: 'worried', pose: 'hold', slots: holds('mobile-phone', 90) }),
      other: person('ghost'),
      says: ['臣妾在抢红包，别催', '小哥哥，宫里还招人吗', '皇上，臣妾抢到两文钱', '皇上，您是抢红包手滑了吧'],
      tip: '拖动放大镜到两位妃子，|点击放大镜，|选玩手机的',
    },
    {
      seen: consort('orange'),
      right: consort('orange', { mood: 'smug', pose: 'hold', slots: holds('draw:dumbbell', 110) }),
      other: person('monster'),
      says: ['臣妾练过，宫里的水都是我挑的', '我以为这里是食堂', '皇上累了吧，臣妾背您', '皇上，您擦擦镜子再选'],
      tip: '拖动放大镜到两位妃子，|点击放大镜，|选举哑铃的',
    },
    {
      seen: consort('teal'),
      right: consort('teal', {
        mood: 'worried',
        pose: 'hold',
        slots: { glasses: { look: 'glasses' }, ...holds('open-book', 110) },
      }),
      other: person('empress', { mood: 'angry' }),
      says: ['臣妾下个月要考试，别吵', '本宫就来看看，您接着选', '皇上，这道题您会吗', '皇上，题没看完就交卷了'],
      tip: '拖动放大镜到两位妃子，|点击放大镜，|选看书的',
    },
    {
      seen: consort('red'),
      right: consort('red', { mood: 'joy', pose: 'hold', slots: holds('sun-with-face') }),
      other: consort('red', { mood: 'sleepy', pose: 'hold', slots: holds('last-quarter-moon-face') }),
      says: ['臣妾是姐姐，上白班', '臣妾是妹妹，我俩从不分开', '我们是双胞胎，月钱得发两份', '皇上，您漏了一个'],
      tip: '拖动放大镜到两位妃子，|点击放大镜，|拖动一个按钮到另一个按钮，|点击“两个都选”',
    },
  ],
});
