// Somebody has slept on a park bench and lost his pillow. He was not awake yet when he wrote the notice.
// He forgot to say what the thanks are. Either will do, and he sleeps through both.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const sleeper = person('man', {
  wears: 'pyjamas',
  pose: 'lie',
  view: 'left',
  mood: 'asleep',
  acts: { animation: 'sleep' },
});
const writer = person('man', {
  wears: 'pyjamas',
  hair: 'messy',
  mood: 'sleepy',
  acts: { animation: 'nod' },
});
const dog = animal('dog', { view: 'left', mood: 'happy', acts: { animation: 'happy' } });

export default typoHuntScene({
  id: 29439,
  name: '谁捡到我的枕头',
  title: '改好寻物启事',
  levelType: '找茬',
  view: {
    at: [0, -160],
    width: 700,
    of: {
      park: picture(backdrop('park')),
      notice: picture('icon:memo', { at: [-190, -150], size: 250 }),
      writer: figure(writer, { at: [130, -600], scale: 1.1 }),
    },
  },
  text: [
    '寻物启事',
    '我在公园长椅上睡觉，醒来【沈→枕】头不见了，一抬【斗→头】，天都黑了。',
    '它软软的，有【丁→一】块口水印。没有它，我脖子一【真→直】歪着，梦里【部→都】喊它，醒了还【再→在】找。',
    '我问过【拘→狗】，它说没看见。',
    '捡到的请送回我的被【锅→窝】，【理→里】面还热着【泥→呢】。',
    '重谢：【□→火锅一顿】【或】【□→摇篮曲一首】',
  ],
  says: [
    '枕头，它不姓沈',
    '抬头，脖子就这么歪了',
    '有一块，口水流成了爱心',
    '一直歪着，就没直过',
    '都喊它，它一声没应',
    '在找，找着找着就睡了',
    '问过狗，它尾巴摇得有点快',
    '被窝，不是被锅',
    '里面有狗毛，不知道谁的',
    '热着呢，咦，谁刚睡过',
  ],
  gaps: ['long1_touchBox_f29439:show_11', 'long2_touchBox_f29439:show_12'],
  gapTips: ['长按“重谢”后面的空格'],
  wrong: ['这个字没错，就是长得困', '这个也没错，再点我要醒了', '行了，我不找了，枕胳膊睡'],
  bubbles: {
    talkDog: { at: [190, -300], who: 'dog', tail: 'right', voice: 'boy' },
    talkHe: { at: [30, -262], who: 'sleeper' },
  },
  lines: {
    start: ['', '枕头丢了，我写得急，帮我看看'],
    hold: ['', '按住别松，我写字慢'],
    show_11: ['', '火锅一顿，我负责吃'],
    show_12: ['', '摇篮曲一首，我一般先睡着'],
    end: ['talkDog', '枕头还你，下回别写我家地址'],
    end2: ['talkDog', '谢礼呢，没火锅就唱首摇篮曲'],
    end3: ['talkHe', '正唱着呢，呼噜噜'],
  },
  messageAt: [-60, -470],
  element: {
    bench: picture('bench', { at: [-190, -590], size: 240 }),
    writer: figure(writer, { at: [255, -960] }),
  },
  endPage: {
    dusk: picture(backdrop('park', 'evening')),
    bench: picture('bench', { stands: [-110, -440], size: 440 }),
    sleeper: figure(sleeper, { at: [-110, -338], scale: 0.72 }),
    dog: figure(dog, { at: [225, -560], scale: 0.85 }),
    pillow: picture('pillow', { at: [160, -480], size: 130 }),
    pig: picture('icon:pig-face', { at: [160, -480], size: 44 }),
  },
  game: { park: picture(backdrop('park', 'night')) },
});
