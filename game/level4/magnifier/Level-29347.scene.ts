// At night people ring at a block of flats and say that they live there: three cats in a coat, a man with soap. The palest of all gets a charm on his forehead, and really does. His daughter only knows him from a picture.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

const hidden = true;

export default underGlass({
  id: 29347,
  name: '门外不是业主',
  title: '揭穿业主们的伪装',
  levelType: '真假',
  view: { at: [-40, 10], width: 640 },
  buttons: ['不开门', '开门'],
  tools: { fu: ['talisman', '符'] },
  voice: 'man',
  bubbles: {
    talk1: { at: [-230, 110], voice: 'man' },
    talk2: { at: [10, 128], voice: 'girl' },
  },
  lines: {
    start: ['talk1', '半夜了，都说自己住这楼'],
    start2: ['talk1', '我看门三年，一个没见过'],
    nothing: ['one', '师傅，那里是冻的'],
    wrong: ['talk1', '坏了，刚才那张脸没对上'],
    wrong_2: ['talk1', '完了，业委会要找我谈话了'],
    wrong_3: ['talk1', '门铃都按热了，我冷静冷静'],
    lose: ['talk1', '楼上在开猫的大会，业主在楼下'],
    win: ['talk1', '原来三零二，真有这个人'],
    win2: ['talk2', '妈妈，照片里的人出来了'],
    win3: ['talk2', '他怎么比照片还困'],
  },
  vain: { tool_fu: ['talk1', '符贴上了，他当便条撕了'] },
  checks: [
    {
      hello: ['talk1', '这位住八楼，大衣有点长'],
      people: [
        {
          who: person('man', {
            wears: 'trenchCoat',
            hair: 'messy',
            slots: {
              er: { look: 'catEarsHat', color: 'orange', hidden },
              mao: { icon: 'cat', at: 'chest', size: 130, dy: 40, z: 90, hidden },
              mao2: { icon: 'black-cat', at: 'feet', size: 130, z: 95, hidden },
            },
          }),
          secrets: [
            { name: '头发', at: 'head', shows: ['er'], act: ['still', 'worried'], says: '喵，我是说，八楼，喵' },
            { name: '大衣', at: 'chest', shows: ['mao'], act: ['shake', 'shy'], says: '我是中间那只，别挠我痒' },
            { name: '裤腿', at: 'feet', shows: ['mao2'], act: ['sneak', 'dizzy'], says: '快开门，我顶不住他俩了' },
          ],
          kept: animal('cat', { mood: 'shy' }),
        },
      ],
      right: 0,
      bye: ['talk1', '三只都下来，车棚有纸箱'],
    },
    {
      hello: ['talk1', '这位住十二楼，头发是湿的'],
      people: [
        {
          who: person('man', {
            wears: 'suit',
            color: 'sky',
            slots: {
              bao: { icon: 'briefcase', at: 'handLeft', size: 120 },
              zao: { icon: 'soap', at: 'handLeft', size: 110, hidden },
              pai: { icon: 'draw:towel', at: 'handRight', size: 120, hidden },
              pao: { icon: 'draw:bubbles', at: 'head', size: 130, hidden },
            },
          }),
          secrets: [
            {
              name: '公文包',
              at: 'left',
              hides: ['bao'],
              shows: ['zao'],
              act: ['give', 'shy'],
              says: '文件，就是有点滑',
            },
            { name: '头发', at: 'head', shows: ['pao'], act: ['wipe', 'worried'], says: '洗到一半，我家停水了' },
            { name: '右手', at: 'right', shows: ['pai'], act: ['pray', 'cry'], says: '对面那栋的，借个淋浴，就五分钟' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '消防栓后面有根管子，凉的'],
      no: ['talk1', '他都说了，是对面那栋的'],
    },
    {
      hello: ['talk1', '这位说住顶楼，顶楼没房呀'],
      people: [
        {
          who: person('woman', {
            wears: 'overalls',
            color: 'green',
            slots: {
              xiang: { icon: 'luggage', at: 'handLeft', size: 130 },
              peng: { icon: 'tent', at: 'handLeft', size: 150, hidden },
              jing: { icon: 'telescope', at: 'handRight', size: 130, hidden },
              ji: { icon: 'rooster', at: 'head', size: 110, hidden },
            },
          }),
          secrets: [
            {
              name: '行李箱',
              at: 'left',
              hides: ['xiang'],
              shows: ['peng'],
              act: ['give', 'happy'],
              says: '我自带房子，拉链门',
            },
            {
              name: '右手',
              at: 'right',
              shows: ['jing'],
              act: ['point', 'joy'],
              says: '你们楼顶的星星，比我们那多两颗',
            },
            { name: '头顶', at: 'head', shows: ['ji'], act: ['still', 'shy'], says: '它负责叫早，六百户都能听见' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '星星可以，鸡不行'],
    },
    {
      hello: ['talk1', '这位说住三零二，脸煞白'],
      people: [
        {
          who: person('clerk', {
            color: 'grey',
            skin: 'pale',
            mood: 'sleepy',
            slots: {
              dian: { icon: 'laptop', at: 'handLeft', size: 120, hidden },
              yao: { icon: 'old-key', at: 'handRight', size: 90, hidden },
              fu: { icon: 'draw:talisman', at: 'face', size: 110, hidden },
            },
          }),
          secrets: [
            { name: '左手', at: 'left', shows: ['dian'], act: ['write', 'sleepy'], says: '稍等，我把这行改完' },
            {
              name: '右手',
              at: 'right',
              shows: ['yao'],
              act: ['still', 'sad'],
              says: '钥匙锈了，我第一次十二点前回来',
            },
            { name: '额头', at: 'face', by: 'fu', shows: ['fu'], act: ['sleep', 'asleep'], says: '贴着吧，挡光，好睡' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '符都没反应，真是活的，快上楼'],
      no: ['talk1', '诡没有加班的，他是业主'],
    },
  ],
  game: {
    place: picture(backdrop('hallway', 'night')),
    mainSk: figure(
      person('oldMan', {
        wears: 'police',
        slots: { hat: { look: 'policeHat' } },
        acts: { at_win: { motion: 'think', mood: 'neutral' }, at_win2: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [-230, -395], scale: 0.88 },
    ),
    after_win: figure(
      person('clerk', {
        color: 'grey',
        skin: 'pale',
        mood: 'sleepy',
        acts: { at_win2: { motion: 'wave', mood: 'joy' }, at_win3: { motion: 'hug', mood: 'cry' } },
      }),
      { at: [220, -395], scale: 0.94, hidden },
    ),
    after_win2: figure(
      person('girl', { wears: 'pyjamas', acts: { animation: 'point', at_win3: { motion: 'happy', mood: 'joy' } } }),
      {
        at: [20, -395],
        scale: 1,
        hidden,
      },
    ),
  },
});
