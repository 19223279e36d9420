// A son puts his mother on a dating show, and six gentlemen want her light to stay on. The last one is so perfect that somebody sticks a charm on him. She has eyes for the man behind the camera.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

const hidden = true;

export default underGlass({
  id: 28550,
  name: '妈妈的相亲节目',
  title: '帮妈妈看清六位嘉宾',
  levelType: '真假',
  view: { at: [-40, 10], width: 640 },
  waits: 'all',
  buttons: ['留灯', '灭灯'],
  tools: { fu: ['talisman', '符'] },
  voice: 'oldMan',
  bubbles: {
    talk1: { at: [-230, 100], voice: 'woman' },
    talk2: { at: [120, 130], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['talk1', '儿子给我报的名，来都来了'],
    start2: ['talk1', '六位大哥，我照照再说'],
    nothing: ['one', '大妹子，那是秋裤，别照'],
    wrong: ['talk1', '这灯按错了，谁帮我按回来'],
    wrong_2: ['talk1', '他鞋都没换就走了，怪我'],
    wrong_3: ['talk1', '灯泡烧了，我这火气'],
    lose: ['talk1', '人走光了，灯也不亮了'],
    win: ['talk1', '都挺好，我选扛摄像机那个'],
    win2: ['talk2', '啊，我吗'],
    win3: ['talk1', '你都看我一晚上了'],
  },
  vain: { tool_fu: ['talk1', '人家好好的，贴他干嘛'] },
  checks: [
    {
      hello: ['talk1', '这位大哥，说他爱好广泛'],
      people: [
        {
          who: person('oldMan', {
            color: 'blue',
            slots: {
              gan: { icon: 'draw:fishingRod', at: 'handLeft', size: 190, hidden },
              yu: { icon: 'receipt', at: 'handRight', size: 90, hidden },
            },
          }),
          secrets: [
            { name: '左手', at: 'left', shows: ['gan'], act: ['still', 'happy'], says: '周一到周五钓鱼，周末夜钓' },
            { name: '右手', at: 'right', shows: ['yu'], act: ['coverEyes', 'shy'], says: '鱼都是菜场买的，有票' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '跟鱼过吧，替我问它好'],
    },
    {
      hello: ['talk1', '这位大哥，衣服有点皱'],
      people: [
        {
          who: person('oldMan', {
            color: 'brown',
            slots: {
              hua: { icon: 'potted-plant', at: 'handLeft', size: 110, hidden },
              di: { icon: 'sewing-needle', at: 'handRight', size: 80, hidden },
            },
          }),
          secrets: [
            { name: '左手', at: 'left', shows: ['hua'], act: ['give', 'shy'], says: '剪下来的活不长，我连盆端来了' },
            { name: '右手', at: 'right', shows: ['di'], act: ['still', 'worried'], says: '扣子自己缝的，把袖子缝死了' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '别动，我给你拆下来重缝'],
    },
    {
      hello: ['talk1', '这位，头发真黑真密'],
      people: [
        {
          who: person('man', {
            wears: 'suit',
            color: 'purple',
            slots: {
              guang: { hair: 'balding', color: 'grey', hidden },
              piao: { icon: 'ticket', at: 'handRight', size: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '头发',
              at: 'head',
              hides: ['hair'],
              shows: ['guang'],
              act: ['coverEyes', 'shocked'],
              says: '它先走一步，我随后就到',
            },
            { name: '右手', at: 'right', shows: ['piao'], act: ['wave', 'smug'], says: '船票就一张，你在岸上挥手' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '头发可以没有，票得两张'],
    },
    {
      hello: ['talk1', '这位大哥，老盯着我儿子'],
      people: [
        {
          who: person('oldMan', {
            color: 'green',
            slots: {
              dao: { icon: 'wrench', at: 'handRight', size: 110, hidden },
              xin: { icon: 'screwdriver', at: 'handLeft', size: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '右手',
              at: 'right',
              shows: ['dao'],
              act: ['point', 'worried'],
              says: '台上的灯要掉了，我怕砸着他',
            },
            { name: '左手', at: 'left', shows: ['xin'], act: ['happy', 'joy'], says: '好了，你家水龙头，响几年了' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '八年了，儿子说不响'],
    },
    {
      hello: ['talk1', '这位说，家里全听我的'],
      people: [
        {
          who: person('boss', {
            color: 'teal',
            slots: {
              wei: { icon: 'draw:apron', at: 'handLeft', size: 130, hidden },
              dan: { icon: 'scroll', at: 'handRight', size: 110, hidden },
            },
          }),
          secrets: [
            { name: '左手', at: 'left', shows: ['wei'], act: ['give', 'happy'], says: '围裙买好了，你的尺码' },
            { name: '右手', at: 'right', shows: ['dan'], act: ['talk', 'smug'], says: '菜单也写好了，听你的，你来做' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '那你听好了，灭灯'],
    },
    {
      hello: ['talk1', '最后这位，好得不像真的'],
      people: [
        {
          who: person('man', {
            wears: 'suit',
            color: 'white',
            hair: 'slick',
            mood: 'happy',
            slots: {
              mop: { icon: 'draw:mop', at: 'handLeft', size: 210, hidden },
              er: { look: 'catEarsHat', color: 'orange', hidden },
              wei: { icon: 'draw:furTail', at: 'feet', size: 170, dx: 70, dy: -40, z: 2, hidden },
            },
          }),
          secrets: [
            { name: '左手', at: 'left', shows: ['mop'], act: ['wipe', 'joy'], says: '地我拖了，碗我洗了，灯泡我换了' },
            {
              name: '他身上',
              at: 'chest',
              by: 'fu',
              shows: ['er', 'wei'],
              act: ['scared', 'shy'],
              says: '我是狐狸，修了一千年才会拖地',
            },
          ],
          kept: animal('fox', { mood: 'shy' }),
        },
      ],
      right: 0,
      bye: ['talk1', '会拖地？管他是啥，留灯'],
      no: ['talk1', '灭什么灯，他会拖地'],
    },
  ],
  game: {
    place: picture(backdrop('stage')),
    mainSk: figure(
      person('mother', {
        wears: 'evening',
        color: 'red',
        hair: 'curly',
        acts: { at_win: { motion: 'point', mood: 'happy' }, at_win3: { motion: 'think', mood: 'shy' } },
      }),
      { at: [-230, -395], scale: 0.84 },
    ),
    after_win2: figure(
      person('man', {
        wears: 'overalls',
        hairColor: 'grey',
        slots: { ji: { icon: 'movie-camera', at: 'handRight', size: 130 } },
        acts: { animation: { motion: 'still', mood: 'shocked' }, at_win3: { motion: 'wave', mood: 'shy' } },
      }),
      { at: [120, -395], scale: 0.94, hidden },
    ),
  },
});
