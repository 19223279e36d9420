// A cook has written his own menu, and the guests order what stands there. The claw is out.
// What some dishes are called doesn't go with what is said of them, and one dish has lent another a stroke.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const ending = {
  place: picture(backdrop('restaurant')),
  one: figure(person('chef', { mood: 'worried', acts: { animation: 'lookAround' } }), { at: [-170, -480] }),
  two: figure(person('woman', { wears: 'casual', mood: 'happy', acts: { animation: 'point' } }), {
    at: [170, -480],
    scale: [-1, 1],
  }),
};

/** All that the red pen wrote into the menu. */
const slip = picture(
  drawing(() => rect(-270, -44, 540, 88, '#b98a5a', 12) + rect(-262, -36, 524, 72, '#fffdf4', 8)),
  { at: [-45, 300] },
);
const warning = words('瓜是昨天的　别点快跑呀', { letters: 46, color: '#e0364a' }, { at: [-45, 300] });

export default typoHuntScene({
  id: 29437,
  name: '来一盘黄爪',
  title: '改好写错的菜单',
  levelType: '找茬',
  view: { at: [0, -110], width: 700, of: ending },
  text: [
    '今日菜单',
    '凉拌黄【爪→瓜】　八元',
    '红烧牛肉，【像→是】真牛，假一赔十',
    '鱼汤，【明→昨】晚炖好的　五十元',
    '冬【瓜→天】羊肉锅，夏天不卖',
    '奶奶做【过→的】米饭　免费',
    '特【刑→别】辣鸡丁十元，早【占→点】两元',
    '【慢→快】手面六元，一分钟上桌',
    '【懒→跑】山鸡，厨子追了三里【牙→呀】',
    '鲜肉包《了^子》　三元',
    '酸辣炒《王^土》豆丝　九元',
  ],
  says: [
    '黄瓜，谁家的爪是黄的',
    '是真牛，它妈能作证',
    '昨晚的，鲜得没力气动',
    '冬天，冬瓜可不怕热',
    '奶奶做的，米是我淘的',
    '特别辣，吃完自带喇叭',
    '早点，晚点就没了',
    '快手面，慢的那位在洗碗',
    '跑山鸡，懒的早下锅了',
    '三里呀，鞋都跑丢一只',
  ],
  wrong: ['这字新鲜着呢，看看后半句', '这个也新鲜，再点得收钱了', '厨子生气了，今天只有白水'],
  bubbles: {
    talkEnd: { at: [150, 60], who: 'two', tail: 'right' },
    cook: { at: [-150, 60], who: 'one' },
  },
  lines: {
    start: ['', '字写得急，客人点菜点得我害怕'],
    odd: ['', '鲜肉包了谁，王豆又是谁'],
    stroke: ['', '包子，土豆，一横救了俩菜'],
    end: ['talkEnd', '那不要瓜了，来一盘黄爪'],
    end2: ['cook', '爪是前天的'],
  },
  messageAt: [-60, -470],
  element: {
    pan: picture('pan', { at: [220, -560], size: 160 }),
  },
  endPage: { ...ending, slip, warning },
  game: { place: picture(backdrop('restaurant')) },
});
