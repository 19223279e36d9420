// A decorator does his girlfriend's nails as he does walls. He had to: her nail polish is on the wall.

import { dot, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { nails } from './nails.scene.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const HAND = { stands: [131, -304], scale: 0.84 } as const;
const roller = drawing(
  () =>
    rect(-46, -60, 92, 40, '#ff8fb1', 12) +
    rect(46, -46, 16, 8, '#6f6b88') +
    rect(54, -46, 8, 44, '#6f6b88') +
    rect(0, -8, 62, 8, '#6f6b88') +
    rect(-6, -8, 16, 56, '#e8a13d', 8),
);
const pinkWall = drawing(
  () => rect(-380, -420, 760, 420, '#ff8fb1') + dot(-250, -330, 26, '#ffb3c9') + dot(210, -240, 34, '#ffb3c9'),
);

const girl = person('girl', {
  hair: 'wavy',
  hairColor: 'chestnut',
  wears: 'cardigan',
  color: 'sky',
  mood: 'worried',
  acts: {
    while_each: { motion: 'still', mood: 'shocked' },
    at_19: { motion: 'still', mood: 'love' },
    at_win: { motion: 'still', mood: 'neutral' },
  },
});
const painter = person('worker', { mood: 'smug', acts: { at_win2: { motion: 'shake', mood: 'shy' } } });

export default toolJobScene({
  id: 30666,
  name: '美甲又翻车了',
  title: '帮女友做美甲',
  levelType: '变美',
  view: { at: [90, 50], width: 570 },
  bubbles: {
    talk1: { at: [-225, 90], voice: 'girl' },
    talk2: { at: [300, -40], tail: 'right', voice: 'man' },
  },
  lines: {
    not_19: ['talk2', '漆都没刷完，立啥牌子'],
    start: ['talk1', '美甲店关门了，明天就得用'],
    start2: ['talk2', '我来，我刷过八百面墙'],
    no_2: ['talk2', '旧漆不铲，新漆白刷'],
    no_4: ['talk2', '坑都没填，急啥'],
    no_8: ['talk2', '腻子刮两遍，磨两遍，规矩'],
    no_10: ['talk2', '边上没贴胶带，会刷到手'],
    no_12: ['talk2', '底漆没干，风扇呢'],
    no_1: ['talk2', '灰都没擦，刷啥漆'],
    no_3: ['talk2', '坑先填平，再磨'],
    no_5: ['talk2', '一手灰，先吸干净'],
    no_6: ['talk2', '腻子才刮一遍，还差一遍'],
    no_7: ['talk2', '第二遍还没磨呢'],
    no_9: ['talk2', '边上没贴胶带，会刷到手'],
    no_11: ['talk2', '漆还湿着，吹一吹'],
    no_13: ['talk2', '滚完得吹，急不得'],
    no_14: ['talk2', '颜色太浅，再滚一遍'],
    no_15: ['talk2', '还没吹透呢'],
    no_16: ['talk2', '还没量平不平呢'],
    no_17: ['talk2', '胶带还没撕呢'],
    win: ['talk1', '还真好看，那我的指甲油呢'],
    win2: ['talk2', '刷墙了，显白'],
  },
  vain: {
    else: [
      ['talk1', '这个别往我手上使'],
      ['talk2', '工序不对，师傅会骂'],
    ],
  },
  tools: {
    rag: ['rag', '抹布'],
    scraper: ['scraper', '铲刀'],
    putty: ['putty', '腻子'],
    sandpaper: ['sandpaper', '砂纸'],
    vacuum: ['vacuum', '吸尘器'],
    torch: ['icon:flashlight', '手电筒'],
    tape: ['tape', '胶带'],
    primer: [drawProp('paintBucket', { color: 'white' }), '底漆'],
    fan: ['fan', '风扇'],
    roller: [roller, '滚筒'],
    level: ['spiritLevel', '水平尺'],
    gloss: ['sprayBottle', '亮光漆'],
    sign: ['sign', '警示牌'],
  },
  places: { hand: '手', before_14: '胶带边' },
  steps: [
    { id: 1, takes: 'rag', onto: 'hand', works: 'rub', says: ['talk2', '基层清理，先擦灰'] },
    { id: 2, takes: 'scraper', onto: 'hand', works: 'rub', after: 1, says: ['talk1', '轻点，那是我的手，不是墙皮'] },
    { id: 3, takes: 'putty', onto: 'hand', works: 'dab', after: 2, says: ['talk2', '填平了，等它硬了再磨'] },
    { id: 4, takes: 'sandpaper', onto: 'hand', works: 'rub', after: 3, says: ['talk1', '全家都是灰，猫白了'] },
    { id: 5, takes: 'vacuum', onto: 'hand', works: 'shake', after: 4, says: ['talk1', '戒指，戒指吸进去了'] },
    { id: 6, takes: 'putty', onto: 'hand', works: 'dab', after: 5, says: ['talk2', '第二遍腻子，只收你一遍的钱'] },
    { id: 7, takes: 'sandpaper', onto: 'hand', works: 'rub', after: 6, says: ['talk2', '摸着像鸡蛋，照照看平不平'] },
    { id: 8, takes: 'torch', onto: 'hand', works: 'shake', after: 7, says: ['talk2', '侧光一打，平得能停车'] },
    { id: 9, takes: 'tape', onto: 'hand', after: 8, says: ['talk1', '你给我手指头打包呢'] },
    { id: 10, takes: 'primer', onto: 'hand', works: 'dab', after: 9, says: ['talk2', '底漆上了，别动，吹干'] },
    { id: 11, takes: 'fan', onto: 'hand', works: 'shake', after: 10, says: ['talk1', '我的头发也干了'] },
    { id: 12, takes: 'roller', onto: 'hand', works: 'rub', after: 11, says: ['talk2', '上下滚，左右滚，不留印'] },
    { id: 13, takes: 'fan', onto: 'hand', works: 'shake', after: 12, says: ['talk2', '干了颜色会浅，再来一遍'] },
    { id: 14, takes: 'roller', onto: 'hand', works: 'rub', after: 13, says: ['talk1', '指甲比昨天厚了一厘米'] },
    { id: 15, takes: 'fan', onto: 'hand', works: 'shake', after: 14, says: ['talk2', '透干，量一量'] },
    { id: 16, takes: 'level', onto: 'hand', works: 'shake', after: 15, says: ['talk2', '气泡在正中间，验收合格'] },
    { id: 17, of: 'after_9', by: 'tap', after: 16, tips: '点击胶带撕掉', says: ['talk1', '嘶，汗毛也一起撕了'] },
    { id: 18, takes: 'gloss', onto: 'hand', works: 'dab', after: 17, says: ['talk2', '亮光漆，保十年'] },
    { id: 19, takes: 'sign', onto: 'hand', after: 18, says: ['talk1', '油漆未干，我今天不用洗碗了'] },
  ],
  game: {
    room: picture(backdrop('room')),
    after_win2: picture(pinkWall, { stands: [0, -60], size: [760, 820], hidden }),
    girl: figure(girl, { at: [-235, -830], scale: 2.1 }),
    handSk: picture('bigHand', HAND),
    before_2: picture(nails('#7fc6c0', { on: i => dot(8 - i * 3, -6, 13, '#ffd0ad') }), HAND),
    after_2: picture(nails('#ffe3d0', { on: i => dot(6 - i * 3, 0, 6, '#d99a7a') }), { ...HAND, hidden }),
    after_3: picture(nails('#efeae0'), { ...HAND, hidden }),
    after_10: picture(nails('#ffffff'), { ...HAND, hidden }),
    after_12: picture(nails('#ffc2d4'), { ...HAND, hidden }),
    after_14: picture(nails('#f0427a'), { ...HAND, hidden }),
    after_18: picture('sparkles', { at: [130, 90], size: 300, hidden }),
    before_1: picture('stain', { at: [150, -120], size: 230, opacity: 200 }),
    hand: area([420, 540], { at: [125, -90] }),
    after_9: group(
      {
        tapes: picture(nails('#4aa3e0', { on: () => rect(-16, -24, 32, 40, '#ffd0ad', 12) }), {
          stands: [-3, -232],
          scale: 0.84,
          opacity: 0,
        }),
        click: area([0, 0]),
        strip1: picture(
          drawing(() => rect(-150, -9, 300, 18, '#4aa3e0', 4)),
          { at: [0, 96], angle: -3 },
        ),
        strip2: picture(
          drawing(() => rect(-150, -9, 300, 18, '#4aa3e0', 4)),
          { at: [0, 66], angle: 2 },
        ),
      },
      { at: [178, -62], size: [320, 240], hidden },
    ),
    after_19: picture(drawProp('sign', { show: 'paintBucket' }), { stands: [-20, -352], size: 150, hidden }),
    painter: figure(painter, { at: [310, -352], scale: 0.62 }),
  },
});
