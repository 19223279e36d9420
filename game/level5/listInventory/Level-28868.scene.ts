// Sixteen steps, and the tooth is as good as new. Then it falls out: it was a milk tooth. It pays all the same.

import { line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const TOOTH = { stands: [90, -345] } as const;

const tooth = (body: string, shade: string) =>
  drawing(
    () =>
      shape(
        '-190,-300 -200,-420 -150,-500 -70,-500 0,-470 70,-500 150,-500 200,-420 190,-300 150,-160 120,-10 80,0 50,-110 0,-150 -50,-110 -80,0 -120,-10 -150,-160',
        shade,
      ) +
      shape(
        '-176,-304 -186,-414 -142,-486 -70,-486 0,-456 70,-486 142,-486 186,-414 176,-304 138,-164 112,-24 86,-20 56,-126 0,-168 -56,-126 -86,-20 -112,-24 -138,-164',
        body,
      ) +
      line('-150,-400 -140,-300', '#ffffff', 16),
    () => ({ x: -210, y: -510, width: 420, height: 512 }),
  );
/** The hole, with all that its tenant has put into it. */
const flat = drawing(
  () =>
    oval(0, 0, 122, 92, '#6b3d4c') +
    oval(0, 4, 108, 78, '#8d5566') +
    rect(-96, 40, 192, 12, '#5a3240') +
    rect(-84, -46, 44, 34, '#8fd4ff', 4) +
    rect(-64, -46, 4, 34, '#ffffff'),
);
const filling = drawing(() => oval(0, 0, 122, 92, '#e3e7f2') + oval(-10, -12, 90, 62, '#f4f6fc'));
const wiggles = component('NodeAnimation', { motion: 'swing', size: 6, seconds: 1 });

const boy = person('boy', {
  mood: 'cry',
  slots: { after_win2: { look: 'missingTeeth', hidden } },
  acts: {
    while_each: { motion: 'still', mood: 'scared' },
    at_16: { motion: 'happy', mood: 'joy' },
    at_win: { motion: 'still', mood: 'shocked' },
  },
});
const fairy = person('angel', {
  mood: 'happy',
  slots: { coin: { icon: 'coin', at: 'handRight', size: 90 } },
  acts: { animation: 'give' },
});

export default toolJobScene({
  id: 28868,
  name: '蛀牙里有虫',
  title: '把蛀牙修好',
  levelType: '动脑',
  view: { at: [0, -15], width: 740 },
  bubbles: {
    talk1: { at: [-250, 55], voice: 'boy' },
    worm: { at: [100, 60], voice: 'baby' },
    talk3: { at: [215, 230], tail: 'right', voice: 'woman' },
  },
  lines: {
    not_7: ['worm', '住得好好的，收啥行李'],
    not_16: ['talk1', '还没修完，先别定闹钟'],
    start: ['talk1', '我的牙在唱歌，吵得睡不着'],
    start2: ['worm', '糖管够，这房子我不搬'],
    no_1: ['talk1', '先漱漱口，全是巧克力味'],
    no_3: ['worm', '墙这么厚，你进不来'],
    no_7: ['worm', '我还在屋里呢，别填'],
    no_11: ['talk1', '洞还露着风，凉凉的'],
    no_2: ['talk1', '漱完了，还没刷呢'],
    no_8: ['talk1', '屋里还没打扫，别封门'],
    no_9: ['talk1', '口水满了，先吸一吸'],
    no_12: ['talk1', '补的还软着，烤硬再说'],
    no_13: ['talk1', '有点硌舌头，先磨磨'],
    no_14: ['talk1', '牙缝里还有东西'],
    no_10: ['talk1', '洞还没填呢，风往里灌'],
    win: ['talk1', '修好了，哎，它自己掉了'],
    win2: ['talk3', '乳牙呀，精装修的，给两份钱'],
  },
  vain: { boy: ['talk1', '啊，嘴张不了更大了'], else: ['worm', '这个放客厅正合适'] },
  tools: {
    water: ['icon:glass-of-milk', '漱口水'],
    brush: ['icon:toothbrush', '牙刷'],
    drill: ['drill', '电钻'],
    spray: ['sprayBottle', '冷气'],
    hook: ['icon:hook', '小钩子'],
    lamp: ['icon:flashlight', '照明灯'],
    bell: ['wallClock', '闹钟'],
    suitcase: ['suitcase', '行李箱'],
    swab: ['cottonSwab', '棉签'],
    putty: ['putty', '补牙膏'],
    scraper: ['scraper', '小刮板'],
    heater: ['lamp', '烤灯'],
    file: ['sandpaper', '砂纸'],
    straw: ['straw', '吸管'],
    paste: ['toothpaste', '牙膏'],
    floss: ['floss', '牙线'],
  },
  places: { tooth: '牙齿' },
  steps: [
    { id: 1, takes: 'water', onto: 'tooth', works: 'pour', says: ['talk1', '吐出来半块糖，先留着'] },
    { id: 2, takes: 'brush', onto: 'tooth', works: 'rub', unless: [1], says: ['worm', '大清早的，谁在刷墙'] },
    { id: 3, takes: 'drill', onto: 'tooth', works: 'shake', after: 2, says: ['worm', '有话好好说，别拆承重墙'] },
    { id: 4, takes: 'spray', onto: 'tooth', works: 'dab', unless: [3], says: ['worm', '暖气停了，物业呢'] },
    { id: 5, takes: 'hook', onto: 'tooth', works: 'dab', unless: [3], says: ['worm', '我的沙发，那是整块奶糖'] },
    { id: 6, takes: 'lamp', onto: 'tooth', works: 'shake', unless: [3], says: ['worm', '太亮了，我是夜班'] },
    { id: 7, takes: 'suitcase', onto: 'tooth', unless: [4, 5, 6], says: ['worm', '行，我搬去隔壁，那儿有可乐'] },
    { id: 8, takes: 'swab', onto: 'tooth', works: 'rub', after: 7, says: ['talk1', '屋里还有张它的全家福'] },
    { id: 9, takes: 'straw', onto: 'tooth', works: 'dab', after: 7, says: ['talk1', '口水吸走了，能说话了'] },
    { id: 10, takes: 'putty', onto: 'tooth', works: 'dab', unless: [8, 9], says: ['talk1', '填上了，心里也踏实了'] },
    { id: 11, takes: 'scraper', onto: 'tooth', works: 'rub', unless: [10], says: ['talk1', '刮平点，我还要啃鸡腿'] },
    { id: 12, takes: 'heater', onto: 'tooth', works: 'shake', after: 11, says: ['talk1', '烤硬了，有点饿'] },
    { id: 13, takes: 'file', onto: 'tooth', works: 'rub', after: 12, says: ['talk1', '滑溜溜，舌头上去滑了一跤'] },
    { id: 14, takes: 'floss', onto: 'tooth', works: 'rub', after: 12, says: ['talk1', '找到了，上周的韭菜'] },
    { id: 15, takes: 'paste', onto: 'tooth', works: 'dab', after: [13, 14], says: ['talk1', '白得我都不敢笑'] },
    { id: 16, takes: 'bell', onto: 'tooth', unless: [15], says: ['talk1', '定好闹钟，早晚各刷一次'] },
  ],
  game: {
    clinic: picture(backdrop('hospital')),
    boy: figure(boy, { at: [-250, -352], scale: 0.95 }),
    before_win: group({
      before_2: picture(tooth('#ecd9a0', '#cfb87c'), TOOTH),
      after_2: picture(tooth('#ffffff', '#d5def0'), { ...TOOTH, hidden }),
      from3to10: group(
        {
          hole: picture(flat),
          before_5: picture('sofa', { at: [20, 18], size: 92 }),
          before_7: picture('icon:bug', { at: [22, -4], size: 78, has: [wiggles] }),
        },
        { at: [90, -50], hidden },
      ),
      before_3: group(
        {
          hole2: picture(
            drawing(() => oval(0, 0, 46, 36, '#6b3d4c')),
            {},
          ),
          peeps: picture('icon:bug', { at: [0, 4], size: 50, has: [wiggles] }),
          notes: picture('notes', { at: [70, 60], size: 80 }),
        },
        { at: [90, -50] },
      ),
      after_10: picture(filling, { at: [90, -50], hidden }),
      after_13: picture(tooth('#ffffff', '#d5def0'), { ...TOOTH, hidden }),
      after_15: picture('sparkles', { at: [200, 80], size: 150, hidden }),
    }),
    from7to8: picture('suitcase', { stands: [300, -345], size: 80, hidden }),
    tooth: area([380, 480], { at: [90, -110] }),
    after_win: picture(tooth('#ffffff', '#d5def0'), { at: [60, -300], scale: 0.32, angle: 70, hidden }),
    after_win2: figure(fairy, { at: [200, -190], scale: 0.85, hidden }),
  },
});
