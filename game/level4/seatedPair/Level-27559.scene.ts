// The land of the dogs is full of spies who wear dogs' faces. What gives a cat away is a cardboard box. The cats telephone: they have caught some, too.

import { animal } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const COLOURS = ['brown', 'grey', 'white'] as const;
const dogs = COLOURS.map(color => animal('dog', { color }));

export default lookAlikes({
  id: 27559,
  name: '抓住敌国特务',
  title: '抓住敌国特务',
  levelType: '真假',
  view: { at: [0, -110], width: 640 },
  pick: '关押',
  voice: 'man',
  denied: '汪，冤枉，汪',
  bubbles: { talk1: { at: [0, 120], tail: 'right', voice: 'man' }, phone: { at: [0, 120], voice: 'woman' } },
  lines: {
    start: ['talk1', '狗国混进了九只猫'],
    start2: ['talk1', '戴着狗脸，汪得还挺标准'],
    wrong: ['talk1', '放开，他是我亲弟弟'],
    wrong_2: ['talk1', '人家摇尾巴摇了一上午了'],
    wrong_3: ['talk1', '又抓一只好狗，他还谢谢你'],
    lose: ['talk1', '猫都在沙发上，狗都在牢里'],
    trap: ['talk1', '外卖谁不爱吃，我也爱吃'],
    trapped: ['talk1', '都吃光了，啥也没试出来'],
    win: ['talk1', '九只猫，全部关好'],
    win2: ['phone', '喂，猫国，换俘虏吗'],
    win3: ['phone', '我们也抓了九只，戴着猫脸摇尾巴'],
  },
  fakes: dogs,
  reals: dogs,
  unmasked: [
    animal('cat', { mood: 'shocked' }),
    animal('cat', { color: 'grey', mood: 'angry' }),
    animal('cat', { color: 'white', mood: 'shy' }),
  ],
  tests: [
    {
      what: ['loudspeaker', '广播'],
      by: 'hold',
      at: { at: [-290, 110], size: [110, 110] },
      says: ['talk1', '喂喂，主人回来了'],
      fake: ['sleep', 'bored', '回来就回来呗'],
      real: ['jump', 'joy', '回来了，回来了，回来了'],
      caught: '我就翻了个身',
    },
    {
      what: ['carton', '纸箱'],
      fake: ['hop', 'love', '借过，我进去坐一会'],
      real: ['think', 'neutral', '里面是空的，寄给谁'],
      caught: '箱子能跟我一起关吗',
    },
    {
      what: ['icon:tennis', '网球'],
      fake: ['crossArms', 'bored', '你扔的，你自己捡去'],
      real: ['run', 'joy', '再扔，再扔，再扔一次'],
      caught: '早知道我就跑两步了',
    },
    {
      what: ['vase', '花瓶'],
      fake: ['push', 'evil', '放桌边了？那我推一下'],
      real: ['scared', 'worried', '快拿走，我尾巴会扫到'],
      caught: '它自己掉的，我作证',
    },
    {
      what: ['icon:yarn', '毛线球'],
      fake: ['dance', 'joy', '别管我，我在办正事'],
      real: ['nod', 'happy', '奶奶织毛衣呢，我给送去'],
      caught: '缠住了，你来抓我吧',
    },
    {
      what: ['icon:cucumber', '黄瓜'],
      fake: ['jump', 'scared', '妈耶，它什么时候来的'],
      real: ['eat', 'happy', '脆的，还有吗'],
      caught: '我在树上，你抓不着',
    },
    {
      what: ['bathtub', '洗澡盆'],
      fake: ['wipe', 'smug', '不用，我自己舔过了'],
      real: ['happy', 'joy', '洗完能去泥里滚吗'],
      caught: '水，别碰我，我招',
    },
    {
      what: ['icon:flashlight', '手电筒'],
      fake: ['attack', 'angry', '这个红点，我追了三年了'],
      real: ['lookAround', 'neutral', '灯开着，费电'],
      caught: '我就差一点点，真的',
    },
    {
      what: ['icon:envelope', '邮差的信'],
      fake: ['sleep', 'smug', '放门口吧，签收了'],
      real: ['shout', 'angry', '邮差，你还敢来'],
      caught: '你们跟邮差有什么仇',
    },
  ],
  trap: ['icon:takeout-box', '外卖'],
  game: {
    park: picture(backdrop('park')),
    mainSk: figure(animal('dog', { color: 'orange', mood: 'smug', slots: { hat: { look: 'policeHat' } } }), {
      at: [0, -240],
      scale: 0.74,
    }),
  },
});
