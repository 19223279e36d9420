// A cook has written his own menu, and the guests order what stands there. The claw is out.
// The guests order what is written, and one dish has lent another a stroke.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const ending = {
  place: picture(backdrop('restaurant')),
  one: figure(person('chef', { mood: 'worried', acts: { animation: 'lookAround' } }), { at: [-170, -480] }),
  two: figure(person('woman', { wears: 'casual', mood: 'happy', acts: { animation: 'point' } }), {
    at: [170, -480],
    scale: [-1, 1],
  }),
};

export default typoHuntScene({
  id: 29437,
  name: '来一盘黄爪',
  title: '改好写错的菜单',
  levelType: '找茬',
  view: { at: [0, -110], width: 700, of: ending },
  text: [
    '今日菜单',
    '凉拌黄【爪→瓜】　八元',
    '红烧牛肉，【提→是】真牛　三十元',
    '鱼汤，【咋→昨】晚的更鲜　五十元',
    '冬【夭→天】羊肉锅　四十元',
    '奶奶做【约→的】米饭　免费',
    '鲜肉包《了^子》　三元',
    '酸辣炒《王^土》豆丝　九元',
    '特【刑→别】辣鸡丁十元，早【占→点】两元',
    '【块→快】手面六元，【抱→跑】山鸡八十元',
    '吃好再来【牙→呀】',
  ],
  says: [
    '黄瓜，谁家的爪是黄的',
    '是真牛，它妈能作证',
    '昨晚的，鲜得没力气动',
    '冬天，夏天来也是这锅',
    '奶奶做的，米是我淘的',
    '特别辣，吃完自带喇叭',
    '早点，晚点就没了',
    '快手面，厨子腿也快',
    '跑山鸡，厨子没追上',
    '再来呀，红圈是厨子圈的',
  ],
  wrong: ['这个字没错，这道菜真叫这个', '也没错，您再点得收钱了', '厨子生气了，今天只有白水'],
  bubbles: { talkEnd: { at: [150, 60], tail: 'right', voice: 'woman' } },
  lines: {
    start: ['', '字写得急，客人点菜点得我害怕'],
    odd: ['', '鲜肉包了谁，王豆又是谁'],
    stroke: ['', '包子，土豆，一横救了俩菜'],
    end: ['talkEnd', '老板，改好了也行，那盘黄爪还有吗'],
    end2: ['talkEnd', '瓜是昨天的，爪总新鲜吧'],
  },
  messageAt: [-60, -470],
  element: {
    pan: picture('pan', { at: [220, -560], size: 160 }),
  },
  endPage: ending,
  game: { place: picture(backdrop('restaurant')) },
});
