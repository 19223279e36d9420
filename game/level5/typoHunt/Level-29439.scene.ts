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
    '寻物启【示→事】',
    '本人昨【夭→天】在公园长【倚→椅】上睡觉，醒来发现枕【斗→头】不见了。',
    '枕头是蓝【包→色】的，上面【锈→绣】着一只猪，有口水的【末→味】道。没有它我睡不【看→着】，已经【莲→连】续醒了两个小时。请【检→捡】到的好心人还给我。',
    '重谢：【□→火锅一顿】【或】【□→摇篮曲一首】',
  ],
  says: [
    '对，是事，我写的时候没睁眼',
    '昨夭是哪天，难怪没人来',
    '倚着倚着就睡了，不怪我',
    '枕斗是啥，量米的吗',
    '蓝包的，听着像没熟的包子',
    '猪没生锈，它防水',
    '末道，是最后一道口水',
    '对，睡不着，不是睡着看',
    '莲续，我又不是藕',
    '捡到就行，不用检查',
  ],
  gaps: ['long1_touchBox_f29439:show_11', 'long2_touchBox_f29439:show_12'],
  gapTips: ['长按重谢后面的空格'],
  wrong: ['这个字没错，就是长得困', '这个也没错，再点我要醒了', '行了，我不找了，枕胳膊睡'],
  bubbles: { talkDog: { at: [190, -300], tail: 'right', voice: 'boy' } },
  lines: {
    start: ['', '枕头丢了，我写得急，帮我看看'],
    hold: ['', '按住别松，我写字慢'],
    show_11: ['', '火锅一顿，我负责吃'],
    show_12: ['', '摇篮曲一首，我一般先睡着'],
    end: ['talkDog', '枕头还你了，谢礼呢'],
  },
  messageAt: [-40, -400],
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
  game: { park: picture(backdrop('park')) },
});
