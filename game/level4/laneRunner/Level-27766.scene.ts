// A ghost runs after a young man all night, and he runs for his life. At dawn there is a ribbon across the road: he has won the marathon.

import { rect } from '../../../art/draw.ts';
import { drawing, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { laneStoryScene } from './laneStory.scene.ts';

const VEST = { color: 'sky', sleeve: 'none', neck: 'strap' } as const;
const COAT = { color: 'brown', length: 0.7 } as const;
const SHORTS = { color: 'navy', length: 0.3, flare: 5 } as const;
const FLARES = { color: 'purple', flare: 40 } as const;
const ghost = person('ghost', {
  hair: 'long',
  slots: { hao: { icon: '2nd-place-medal', at: 'chest', size: 90, hidden: true } },
  acts: {
    animation: { motion: 'float', mood: 'happy' },
    at_won_3: { motion: 'float', mood: 'cry', shows: ['hao'] },
    at_won_4: { motion: 'float', mood: 'smug', shows: ['hao'] },
    at_lost: { motion: 'haunt', mood: 'joy' },
  },
});
const night = drawing(
  () => rect(0, 0, 64, 64, '#20285e'),
  () => ({ x: 0, y: 0, width: 64, height: 64 }),
);

export default laneStoryScene({
  id: 27766,
  name: '夜路别回头',
  title: '别让女鬼追上',
  levelType: '搞笑',
  view: {
    at: [0, -110],
    width: 720,
    of: {
      village0: picture(backdrop('village', 'night')),
      gui0: figure(ghost, { at: [170, -420], scale: 0.95 }),
      nan0: figure(
        person('man', { hair: 'spiky', wears: 'pyjamas', color: 'orange', mood: 'scared', acts: { animation: 'run' } }),
        { at: [-110, -470] },
      ),
    },
  },
  counts: '速度：',
  runner: person('man', {
    view: 'back',
    hair: 'spiky',
    wears: 'nothing',
    shoes: 'slippers',
    slots: {
      kuzi: { wear: 'trousers', color: 'orange', print: 'stars', ease: 5 },
      yifu: { wear: 'top', color: 'orange', print: 'stars', sleeve: 'long' },
    },
    acts: {
      at_won: { motion: 'wipe', mood: 'shocked' },
      at_won_2: { motion: 'still', mood: 'shocked' },
      at_won_3: { motion: 'still', mood: 'shocked' },
      at_lost: { motion: 'scared', mood: 'scared' },
      at_lost_2: { motion: 'still', mood: 'shy' },
    },
  }),
  ends: { at: [-40, -550], scale: 0.95 },
  bubbles: {
    talk: { at: [0, -110], voice: 'man' },
    gui_talk: { at: [225, -240], tail: 'right', voice: 'woman' },
    ren_talk: { at: [-250, 30], voice: 'man', mood: 'happy' },
    nan_talk: { at: [-30, 20], voice: 'man' },
    gui_talk2: { at: [230, 30], tail: 'right', voice: 'woman' },
  },
  lines: {
    begin: ['gui_talk', '小哥哥，等等我呀'],
    begin_2: ['talk', '不等，我妈说夜路别回头'],
    end: ['talk', '天亮了，前面怎么拉着根红绳'],
    won: ['ren_talk', '恭喜，马拉松第一名'],
    won_2: ['nan_talk', '啥马拉松，我在逃命'],
    won_3: ['gui_talk2', '就差一步，我才第二'],
    won_4: ['gui_talk2', '小哥哥，明年还跑不'],
    lost: ['gui_talk2', '追上了，小哥哥你拖鞋掉了'],
    lost_2: ['nan_talk', '就为了这个，你追了八里地'],
    nothing: ['talk', '跑中间，两边都没拿着'],
  },
  steps: [
    {
      asks: '头发糊眼睛，看不见路',
      things: [
        ['发夹', 'hairClip', '看清了，路边怎么有人鼓掌', { icon: 'draw:hairClip', at: 'head', size: 70, dx: 40 }],
        ['眼罩', 'eyeMask', '天怎么更黑了', { look: 'eyeMask' }],
      ],
    },
    {
      asks: '嗓子冒烟了，来一口',
      things: [
        ['矿泉水', 'waterBottle', '谁大半夜摆一桌水，真好心'],
        ['珍珠奶茶', 'icon:bubble-tea', '珍珠卡住了，跑一步响一声'],
      ],
    },
    {
      asks: '睡衣兜风，跑不快',
      hides: ['yifu'],
      things: [
        ['背心', outfit('top', VEST), '背上还印着个号，挺吉利', { wear: 'top', ...VEST }],
        ['棉大衣', outfit('coat', COAT), '跑出一身汗，还得背着它', { wear: 'coat', ...COAT }],
      ],
    },
    {
      asks: '裤腿老绊脚',
      hides: ['kuzi'],
      things: [
        ['短裤', outfit('trousers', SHORTS), '腿说，它早该出来了', { wear: 'trousers', ...SHORTS }],
        ['大喇叭裤', outfit('trousers', FLARES), '左腿踩右腿，右腿踩左腿', { wear: 'trousers', ...FLARES }],
      ],
    },
    {
      asks: '拖鞋快跑丢了',
      hides: ['shoes'],
      things: [
        ['跑鞋', 'alone', '有弹性，诡都得喘口气', { shoes: 'sneakers', color: 'red' }],
        ['高跟鞋', 'alone', '她说，小哥哥这双借我穿穿', { shoes: 'heels', color: 'red' }],
      ],
    },
    {
      asks: '跑饿了，路边有吃的',
      things: [
        ['香蕉', 'icon:banana', '递香蕉的还冲我喊加油'],
        ['火锅', 'hotpot', '坐下涮了两口，她也坐下了'],
      ],
    },
    {
      asks: '前面分岔了，怎么走不迷路',
      things: [
        ['跟着箭头', 'icon:right-arrow', '一路都画着箭头，谁这么贴心'],
        ['抄小路', 'icon:evergreen-tree', '绕了一圈，跟她打了个照面'],
      ],
    },
    {
      asks: '她就在背后，一口气和一把劲全用上',
      things: [
        ['憋口气', 'icon:face-exhaling', '气憋住了，腿也停了'],
        ['使把劲', 'icon:flexed-biceps', '劲使大了，原地转了三圈'],
        ['拼了', 'icon:rocket', '让开让开，我看不见自己的腿了', { icon: 'draw:fire', at: 'feet', size: 160, dy: 30 }],
      ],
      opening: 'merge',
    },
  ],
  roadside: [
    picture('tree', { stands: [-372, -10], scale: 0.65 }),
    picture('streetLamp', { stands: [356, -186], scale: 0.6 }),
    picture('grass', { stands: [-330, -404], scale: 0.7 }),
    picture('tree', { stands: [372, -550], scale: 0.65 }),
    picture('streetLamp', { stands: [-304, -706], scale: 0.6 }),
  ],
  map1: {
    dark: picture(night, { size: [1000, 1800], opacity: 130 }),
    gui: figure(person('ghost', { hair: 'long', view: 'back', acts: { animation: 'float' } }), {
      at: [225, -690],
      scale: 0.85,
    }),
  },
  map2: {
    street: picture(backdrop('street')),
    hong: picture('banner', { at: [0, 150], size: 620 }),
    ren: figure(
      person('clerk', { wears: 'casual', color: 'green', acts: { at_won: { motion: 'clap', mood: 'joy' } } }),
      {
        at: [-265, -470],
        scale: 0.86,
      },
    ),
    gui2: figure(ghost, { at: [210, -490], scale: 0.92 }),
  },
});
