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
    '今日菜【旦→单】',
    '凉拌黄【爪→瓜】　八元',
    '【经→红】烧牛肉　三十元',
    '鱼香肉【系→丝】　二十元',
    '【西→番】茄炒【弹→蛋】　十五元',
    '鲜肉包《了^子》　三元',
    '酸【棘→辣】炒《王^土》豆丝　九元',
    '清蒸【妒→鲈】鱼　五十元',
    '【末→米】饭免费，【惕→汤】也免费',
  ],
  says: [
    '菜单，一旦写错就改不了了',
    '黄瓜，谁家的爪是黄的',
    '红烧，没有经过谁烧',
    '肉丝，跟系鞋带没关系',
    '番茄，东边的也是番茄',
    '炒蛋，炒弹我怕店没了',
    '酸辣，不扎嘴',
    '鲈鱼，它没妒忌谁',
    '米饭，不是饭沫子',
    '汤，别怕，能喝',
  ],
  wrong: ['这个字没错，这道菜真叫这个', '也没错，您再点得收钱了', '厨子生气了，今天只有白水'],
  bubbles: { talkEnd: { at: [150, 60], tail: 'right', voice: 'woman' } },
  lines: {
    start: ['', '字写得急，客人点菜点得我害怕'],
    odd: ['', '鲜肉包了谁，王豆又是谁'],
    stroke: ['', '包子，土豆，一横救了俩菜'],
    end: ['talkEnd', '老板，改好了也行，那盘黄爪还有吗'],
  },
  messageAt: [-60, -470],
  element: {
    pan: picture('pan', { at: [220, -560], size: 160 }),
  },
  endPage: ending,
  game: { place: picture(backdrop('restaurant')) },
});
