// Something is going round, and whoever has been bitten says that it was a mosquito. A doctor looks for the
// bitten one of each pair before he lets them in. They are locked up together, and it's the best party in town.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

const hidden = true;
/** A toothmark, drawn as a plaster: nobody bleeds. */
const bite = (at: 'handLeft' | 'handRight' | 'neck' | 'chest') =>
  ({ icon: 'adhesive-bandage', at, size: 76, z: 92, hidden, ...(at === 'chest' && { dy: 30 }) }) as const;
const nails = { look: 'longNails', hidden } as const;
const teeth = { look: 'fangs', hidden } as const;
/** Whoever is found out needn't hide it any longer, even if not all of it has been seen. */
const FANGS = { motion: 'haunt', mood: 'evil', shows: ['ya'] } as const;
const GHOST = { caught: FANGS, wronged: FANGS } as const;
/** Those who are shut up, with all that was found on them. */
const mood = 'evil';
const fangs = { look: 'fangs' } as const;
const BITTEN = [
  person('woman', { wears: 'hoodie', color: 'teal', mood, slots: { fangs, bao: { look: 'bandage' } } }),
  person('man', { color: 'sky', mood, slots: { fangs, hei: { look: 'eyeBags' } } }),
  person('clerk', { color: 'green', mood, slots: { fangs } }),
  person('beauty', { color: 'purple', mood, slots: { fangs, hei: { look: 'inkSpots' } } }),
  person('farmer', {
    mood,
    slots: { fangs, bi: { icon: 'pig-nose', at: 'face', size: 70, dy: 14 }, shui: { look: 'forkedTongue' } },
  }),
  person('groom', { color: 'wine', mood, slots: { fangs, gao: { look: 'topHat' } } }),
] as const;

export default underGlass({
  id: 28594,
  name: '谁藏了伤口',
  title: '找出六个被咬过的',
  levelType: '真假',
  view: { at: [0, 15], width: 640 },
  waits: 'first',
  deals: true,
  onlyGuilty: true,
  buttons: ['隔离', '隔离'],
  tools: { mao: ['icon:top-hat', '高帽', '601'] },
  voice: 'man',
  bubbles: {
    talk1: { at: [0, 176], who: 'mainSk', tail: 'right' },
    talk2: { at: [-215, 15], voice: 'woman', who: 'bitten0' },
  },
  lines: {
    start: ['talk1', '外面在咬人，被咬的先别进'],
    start2: ['talk1', '都说是蚊子，哪有长牙的蚊子'],
    nothing: ['one', '医生，那里是真好的'],
    no_601: ['talk1', '先抬桌子，帽子还在底下'],
    denied: ['one', '我没被咬，我就是饿'],
    wrong: ['talk1', '关错了，里面有人在哭'],
    wrong_2: ['talk1', '又关错了，人家没被咬'],
    pried: ['talk1', '人没选错，帽子给错头了'],
    lose: ['talk1', '谁在舔我的后脑勺'],
    win: ['talk1', '六个都关好了，里面咋有音乐'],
    win2: ['talk2', '医生，进来跳舞，不咬你'],
    win3: ['talk1', '门票多少钱'],
  },
  vain: { tool_mao: ['talk1', '帽子给那个头上鼓包的'] },
  checks: [
    {
      people: [
        {
          kept: BITTEN[0],
          who: person('woman', {
            wears: 'hoodie',
            color: 'teal',
            acts: GHOST,
            slots: {
              yin: bite('handLeft'),
              ya: teeth,
              mao: { look: 'beanieHat', color: 'wine' },
              bao: { look: 'bandage', hidden },
            },
          }),
          secrets: [
            {
              name: '左边的手',
              at: 'left',
              shows: ['yin'],
              act: ['shake', 'worried'],
              says: '蚊子咬的，戴了牙套的蚊子',
            },
            {
              name: '左边的帽子',
              at: 'head',
              hides: ['mao'],
              shows: ['bao'],
              act: ['still', 'shy'],
              says: '今年流行纱布发箍',
            },
          ],
        },
        {
          who: person('woman', {
            wears: 'hoodie',
            color: 'teal',
            slots: {
              ya: { icon: 'cat', at: 'handRight', size: 100, hidden },
              mao: { look: 'beanieHat', color: 'wine' },
            },
          }),
          secrets: [
            { name: '右边的手', at: 'right', shows: ['ya'], act: ['hugSelf', 'love'], says: '是猫抓的，它叫馒头' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '进去坐，别咬椅子'],
    },
    {
      people: [
        {
          kept: BITTEN[1],
          who: person('man', {
            color: 'sky',
            acts: GHOST,
            slots: {
              ya: teeth,
              wei: { icon: 'draw:furTail', color: 'grey', at: 'feet', size: 150, dx: 60, dy: -30, z: 2, hidden },
              hei: { look: 'eyeBags', hidden },
            },
          }),
          secrets: [
            {
              name: '左边的裤子后面',
              at: 'legs',
              shows: ['wei'],
              act: ['happy', 'joy'],
              says: '是围巾，咬完我它就不走了',
            },
            { name: '左边的脸', at: 'face', shows: ['hei'], act: ['still', 'sleepy'], says: '没睡好，月亮太圆了' },
          ],
        },
        {
          who: person('man', { color: 'sky', slots: { bao: { icon: 'draw:bandage', at: 'feet', size: 100, hidden } } }),
          secrets: [
            { name: '右边的腿', at: 'legs', shows: ['bao'], act: ['hop', 'worried'], says: '楼梯咬的，最后一级' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '坐，握手，好，进去'],
    },
    {
      hello: ['talk1', '嘴张开，啊'],
      people: [
        {
          kept: BITTEN[2],
          who: person('clerk', {
            color: 'green',
            acts: GHOST,
            slots: { ya: teeth, kai: { face: 'happy', hidden }, zhi: nails, zhao: { look: 'mask' } },
          }),
          secrets: [
            { name: '左边的口罩', at: 'face', by: 'tap', hides: ['zhao'], says: '嗯嗯，嗯' },
            {
              name: '左边的嘴',
              at: 'face',
              deeper: '口罩没摘呢',
              hides: ['face'],
              shows: ['kai', 'ya'],
              act: ['still', 'happy'],
              says: '智齿，两颗都很有智慧',
            },
            {
              name: '左边的手',
              at: 'left',
              where: [-205, -202, 255, 140], // in the lens at either hand
              shows: ['zhi'],
              act: ['haunt', 'happy'],
              says: '指甲是剥橘子留的',
            },
          ],
        },
        {
          who: person('clerk', {
            color: 'green',
            slots: { ya: { look: 'braces', hidden }, zhi: { ...nails, color: 'pink' }, zhao: { look: 'mask' } },
          }),
          secrets: [
            { name: '右边的口罩', at: 'face', by: 'tap', hides: ['zhao'], says: '啊，好了没' },
            {
              name: '右边的嘴',
              at: 'face',
              deeper: '口罩没摘呢',
              shows: ['ya'],
              act: ['talk', 'happy'],
              says: '牙套，八千块，别碰',
            },
            {
              name: '右边的手',
              at: 'right',
              where: [165, -202, 255, 140],
              shows: ['zhi'],
              act: ['still', 'shy'],
              says: '指甲油没干，别握手',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '有智慧的，里面请'],
    },
    {
      people: [
        {
          kept: BITTEN[3],
          who: person('beauty', {
            color: 'purple',
            acts: GHOST,
            slots: { hei: { look: 'inkSpots', hidden }, yin: bite('chest'), ya: teeth },
          }),
          secrets: [
            { name: '左边的脸', at: 'face', shows: ['hei'], act: ['coverEyes', 'shy'], says: '脸是发霉，没擦干' },
            {
              name: '左边的胸口',
              at: 'chest',
              shows: ['yin'],
              act: ['still', 'worried'],
              says: '项链夹的，夹出两排牙印',
            },
          ],
        },
        {
          who: person('beauty', {
            color: 'purple',
            slots: { bi: { icon: 'lipstick', at: 'handRight', size: 80, hidden } },
          }),
          secrets: [
            { name: '右边的手', at: 'right', shows: ['bi'], act: ['wipe', 'smug'], says: '三层口红，里面很健康' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '里面有镜子，补补妆再咬'],
    },
    {
      people: [
        {
          kept: BITTEN[4],
          who: person('farmer', {
            acts: GHOST,
            slots: {
              ya: teeth,
              bi: { icon: 'pig-nose', at: 'face', size: 70, dy: 14, hidden },
              shui: { look: 'forkedTongue', hidden },
            },
          }),
          secrets: [
            {
              name: '左边的鼻子',
              at: 'face',
              shows: ['bi'],
              act: ['lookAround', 'hungry'],
              says: '别照下巴，我可没流口水',
            },
            {
              name: '左边的下巴',
              at: 'neck',
              where: [-185, -79, 122, 110], // up to his nose, as his tongue hangs out there
              shows: ['shui'],
              act: ['eat', 'love'],
              says: '我不咬，就舔舔，盐都不用放',
            },
          ],
        },
        {
          who: person('farmer', { slots: { hua: { icon: 'garlic', at: 'handRight', size: 90, hidden } } }),
          secrets: [
            { name: '右边的手', at: 'right', shows: ['hua'], act: ['give', 'happy'], says: '闻闻你中午吃了啥，分点' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '我中午吃的草，没味道'],
    },
    {
      hello: ['talk1', '最后一对，帽子掉桌子底下了'],
      before: { name: '桌子', by: 'up', hides: ['zhuo'], says: '医生，这有顶帽子' },
      people: [
        {
          kept: BITTEN[5],
          who: person('groom', {
            color: 'wine',
            acts: GHOST,
            slots: {
              ya: teeth,
              zhuo: { icon: 'draw:schoolDesk', at: 'feet', size: 240, dy: 10, z: 94 },
              bao: bite('handLeft'),
              jiao: { look: 'devilHornsHat', hidden },
              gao: { look: 'topHat', hidden },
            },
          }),
          secrets: [
            { name: '左边的手', at: 'left', shows: ['bao'], act: ['shake', 'worried'], says: '求婚的时候，被戒指夹的' },
            { name: '左边的头顶', at: 'head', shows: ['jiao'], act: ['still', 'shy'], says: '长个呢，先长这两块' },
            {
              name: '左边的头上',
              at: 'head',
              by: 'mao',
              deeper: '我头上没事，戴什么帽子',
              hides: ['jiao'],
              shows: ['gao'],
              act: ['bow', 'happy'],
              says: '合适，顶破了算我的',
            },
          ],
        },
        {
          who: person('groom', {
            color: 'wine',
            slots: {
              zhuo: { icon: 'draw:schoolDesk', at: 'feet', size: 190, dy: 10, z: 94, hidden },
              fa: { hair: 'messy', color: 'brown', hidden },
              shu: { icon: 'draw:comb', at: 'handRight', size: 90, hidden },
              gao: { look: 'topHat', hidden },
            },
          }),
          secrets: [
            {
              name: '右边的头发',
              at: 'head',
              hides: ['hair'],
              shows: ['fa'],
              act: ['no', 'bored'],
              says: '刚睡醒，炸的',
            },
            {
              name: '右边的头',
              at: 'head',
              by: 'mao',
              private: ['我不冷', '您的操作已失误，帽子要给被咬过的人'],
              shows: ['gao'],
              act: ['bow', 'smug'],
              says: '给我的呀，那我不还了',
            },
            { name: '右边的手', at: 'right', shows: ['shu'], act: ['still', 'shy'], says: '梳子，梳到一半它先断了' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '打扮好了，进去当新郎吧'],
    },
  ],
  game: {
    place: picture(backdrop('hospitalCorridor')),
    after_lose: figure(
      person('zombie', {
        slots: { she: { look: 'forkedTongue' } },
        acts: { animation: { motion: 'hug', mood: 'love' } },
      }),
      {
        at: [105, -240],
        scale: 0.76,
        hidden,
      },
    ),
    mainSk: figure(
      person('doctor', {
        acts: {
          animation: { motion: 'still', mood: 'worried' },
          at_lose: { motion: 'still', mood: 'shocked' },
          at_win: { motion: 'lookAround', mood: 'neutral' },
          at_win2: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'dance', mood: 'joy' },
        },
      }),
      { at: [0, -250], scale: 0.76 },
    ),
    after_win: group(
      {
        room: picture(drawProp('bars', { color: 'grey' }), { at: [-215, -215], size: [250, 370] }),
        ...Object.fromEntries(
          BITTEN.map((who, i) => [
            `bitten${i}`,
            picture(portrait(who), {
              at: [-270 + (i % 2) * 110, -95 - Math.floor(i / 2) * 115],
              size: 105,
            }),
          ]),
        ),
        bars: picture(drawProp('bars', { color: 'grey' }), { at: [-215, -215], size: [250, 370] }),
        notes: picture('notes', { at: [-110, 20], size: 110 }),
      },
      { hidden },
    ),
  },
});
