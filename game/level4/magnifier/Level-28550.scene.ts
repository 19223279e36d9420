// A son puts his mother on a dating show, and six gentlemen want her light to stay on. The last one
// is so perfect that somebody sticks a charm on him. She has eyes for the man behind the camera.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, cover, figure, group, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

/**
 * Shorthand for what waits out of sight. The sixth guest shows why it matters slot by slot: the
 * small tail `jian`, size 60, goes without it and is a hint from the start, while the ears `er`
 * and the big tail `wei` wait for the charm of secret 613, which hides the small one in the same
 * step.
 */
const hidden = true;

/** He welcomes her, and comes back when a fox has won. */
const host = (mood: 'happy' | 'angry') =>
  person('man', {
    wears: 'suit',
    color: 'gold',
    slots: { mai: { icon: 'microphone', at: 'handLeft', size: 80 } },
    acts: { animation: { motion: mood === 'angry' ? 'stomp' : 'wave', mood } },
  });

/**
 * The mother's bulb is kept by her acts. `liang` is on in `animation` and again in `at_2` to
 * `at_6`, and off in the `at_bye_` acts, which don't list it; `at_early_2` to `at_early_4` match
 * the three checks that have an `early` line. A new check needs its own pair. The toolbox lives in
 * two places: secret 612 is at -305, -478 in `where`, and its closed and open pictures in `desk`
 * stand at the same point, so move them together. The third entry of the tool `fu` names that
 * secret as well.
 */
export default underGlass({
  id: 28550,
  name: '妈妈的相亲节目',
  title: '帮妈妈看清六位嘉宾',
  set: { doubleTapSeconds: 0.25 },
  levelType: '真假',
  view: { at: [-40, 10], width: 640 },
  waits: 'first',
  covers: 'come',
  guesses: true,
  buttons: ['留灯', '灭灯'],
  tools: { fu: ['talisman', '符', '612'] },
  voice: 'oldMan',
  bubbles: {
    talk1: { at: [-230, 100], who: 'mainSk' },
    talk2: { at: [120, 130], who: ['after_fail_picked', 'after_win2'], tail: 'right' },
  },
  lines: {
    start: ['talk1', '儿子给我报的名，来都来了'],
    start2: ['talk1', '六位大哥，我照照再说'],
    nothing: ['one', '大妹子，照得我怪痒的'],
    wrong: ['talk1', '留错了，这灯谁帮我灭'],
    wrong_2: ['talk1', '又留错一个，灯都替我脸红'],
    wrong_3: ['talk1', '灯泡烧了，我这火气'],
    picked: ['one', '灯灭不灭我都不走，嘿嘿'],
    seen: ['one', '你照我？我也照照你'],
    fail_picked: ['talk2', '谁给狐狸报的名，停播'],
    fail_seen: ['', '信号中断，请看好自家的鸡'],
    lose: ['talk1', '留错了灯，谁的尾巴在我脸上'],
    win: ['talk1', '都挺好，我选扛摄像机那个'],
    win2: ['talk2', '啊，我吗'],
    win3: ['talk1', '你都看我一晚上了'],
  },
  vain: { mainSk: { tool_fu: ['talk1', '贴我干嘛，我又没长尾巴'] } },
  checks: [
    {
      hello: ['talk1', '这位大哥，说他爱好广泛'],
      people: [
        {
          who: person('oldMan', {
            color: 'blue',
            slots: {
              qiu: { icon: 'bucket', at: 'head', size: 110, hidden },
              gan: { icon: 'draw:fishingRod', at: 'handLeft', size: 190, hidden },
              yu: { icon: 'receipt', at: 'handRight', size: 90, hidden },
            },
          }),
          secrets: [
            { name: '左边的手', at: 'left', shows: ['gan'], act: ['still', 'happy'], says: '周一到周五钓鱼，周末夜钓' },
            { name: '右边的手', at: 'right', shows: ['yu'], act: ['coverEyes', 'shy'], says: '鱼都是菜场买的，有票' },
            { name: '头顶', at: 'head', shows: ['qiu'], act: ['nod', 'joy'], says: '相亲也带着桶，万一台上有水' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '跟鱼过吧，替我问它好'],
    },
    {
      hello: ['talk1', '这位大哥，站得跟木板似的'],
      people: [
        {
          who: person('oldMan', {
            color: 'brown',
            slots: {
              xin: { icon: 'love-letter', at: 'chest', size: 100, dy: 40, z: 90, hidden },
              hua: { icon: 'potted-plant', at: 'handLeft', size: 110, hidden },
              di: { icon: 'sewing-needle', at: 'handRight', size: 80, hidden },
            },
          }),
          secrets: [
            {
              name: '左边的手',
              at: 'left',
              shows: ['hua'],
              act: ['give', 'shy'],
              says: '花是隔壁窗台上的，连盆端来了',
            },
            {
              name: '右边的手',
              at: 'right',
              shows: ['di'],
              act: ['still', 'worried'],
              says: '扣子自己缝的，把袖子缝死了',
            },
            {
              name: '胸口',
              at: 'chest',
              shows: ['xin'],
              act: ['coverEyes', 'shy'],
              says: '情书，前面八位的名字划掉了',
            },
          ],
        },
      ],
      right: 1,
      no: ['talk1', '留错了，我是他第九位'],
      bye: ['talk1', '花还给隔壁，信纸省着点用'],
      early: ['talk1', '灭灯，照到这儿就够了'],
    },
    {
      hello: ['talk1', '摄像别光拍我，拍他，头发真密'],
      people: [
        {
          who: person('man', {
            wears: 'suit',
            color: 'purple',
            slots: {
              ya: { look: 'missingTeeth', hidden },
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
              act: ['handsOnHips', 'smug'],
              says: '这叫流线型，我当船长的',
            },
            { name: '右边的手', at: 'right', shows: ['piao'], act: ['wave', 'smug'], says: '船票就一张，你在岸上挥手' },
            { name: '嘴', at: 'face', shows: ['ya'], act: ['talk', 'smug'], says: '牙是咬鲨鱼那回崩的' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '头发可以没有，票得两张'],
      early: ['talk1', '灭灯，再听他吹，我都晕船了'],
    },
    {
      hello: ['talk1', '这位大哥，举着块板子'],
      people: [
        {
          who: person('oldMan', {
            color: 'green',
            slots: {
              dan: { icon: 'receipt', at: 'chest', size: 110, dy: 40, z: 90, hidden },
              ban: { icon: 'clipboard', at: 'handRight', size: 110 },
              jing: { icon: 'magnifying-glass-tilted-right', at: 'handRight', size: 110, hidden },
              yan: { look: 'glasses', hidden },
            },
          }),
          secrets: [
            {
              name: '右边手里的板子',
              at: 'right',
              hides: ['ban'],
              shows: ['jing'],
              act: ['point', 'worried'],
              says: '你照我，我照你家水管，该换了',
            },
            { name: '眼睛', at: 'face', shows: ['yan'], act: ['still', 'smug'], says: '戴上眼镜，缝里的缝都看得见' },
            { name: '胸口', at: 'chest', shows: ['dan'], act: ['nod', 'happy'], says: '报价单，结了婚打九折' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '灭灯，水管先修，人不用留'],
      early: ['talk1', '灭灯，我家的缝我自己糊'],
    },
    {
      hello: ['talk1', '这位说，家里全听我的'],
      people: [
        {
          who: person('boss', {
            color: 'teal',
            slots: {
              qian: { icon: 'money-bag', at: 'chest', size: 110, dy: 50, z: 90, hidden },
              wei: { icon: 'draw:apron', at: 'handLeft', size: 130, hidden },
              dan: { icon: 'scroll', at: 'handRight', size: 110, hidden },
            },
          }),
          secrets: [
            { name: '左边的手', at: 'left', shows: ['wei'], act: ['give', 'happy'], says: '围裙买好了，你的尺码' },
            {
              name: '右边的手',
              at: 'right',
              shows: ['dan'],
              act: ['talk', 'smug'],
              says: '菜单也写好了，听你的，你来做',
            },
            { name: '怀里', at: 'chest', shows: ['qian'], act: ['handsOnHips', 'smug'], says: '工资也上交，交给我妈' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '那你听好了，灭灯'],
    },
    {
      hello: ['talk1', '最后这位，一照镜子就龇牙，先别惹他'],
      people: [
        {
          who: person('man', {
            wears: 'suit',
            color: 'white',
            hair: 'slick',
            mood: 'happy',
            slots: {
              er: { look: 'catEarsHat', color: 'orange', hidden },
              wei: { icon: 'draw:furTail', color: 'orange', at: 'feet', size: 170, dx: 70, dy: -40, z: 2, hidden },
              ying: { icon: 'draw:furTail', color: 'orange', at: 'feet', size: 150, dx: 180, dy: -20, z: 2, hidden },
              jian: { icon: 'draw:furTail', color: 'orange', at: 'feet', size: 60, dx: 50, dy: 0, z: 2 },
            },
          }),
          secrets: [
            {
              name: '幕布后面',
              at: 'all',
              where: [305, -310, 110, 190],
              spare: true,
              shows: ['ying'],
              says: '那是围脖，它怕生，别问',
            },
            {
              name: '道具箱',
              at: 'all',
              by: 'double',
              where: [-305, -478, 120, 110],
              says: ['talk1', '道具箱里咋有张黄纸，写的啥字'],
            },
            {
              name: '他身上',
              at: 'chest',
              by: 'fu',
              hides: ['jian'],
              shows: ['er', 'wei'],
              act: ['scared', 'shy'],
              says: '别贴，我走，我就是来蹭灯的',
            },
          ],
          kept: animal('fox', { mood: 'shy' }),
        },
      ],
      right: 2,
      bye: ['talk1', '狐狸也来相亲，台上都是毛'],
    },
  ],
  front: {
    before_1: figure(host('happy'), { at: [120, -395], scale: 0.94 }),
    after_lose: group(
      {
        hei: cover({ opacity: 150 }),
        hui: picture(drawProp('furTail', { color: 'orange' }), { at: [-205, 40], size: 130 }),
      },
      { hidden },
    ),
    after_fail_seen: group(
      { dark: cover(), wei: picture(drawProp('furTail', { color: 'orange' }), { at: [0, -100], size: 330 }) },
      { hidden },
    ),
  },
  desk: {
    after_6: group(
      {
        before_found_612: picture('icon:toolbox', { at: [-305, -478], size: 105 }),
        after_found_612: picture(drawProp('icon:toolbox', { open: 1 }), { at: [-305, -478], size: 105, hidden }),
      },
      { hidden },
    ),
  },
  game: {
    place: picture(backdrop('stage')),
    mainSk: figure(
      person('mother', {
        wears: 'evening',
        color: 'red',
        hair: 'curly',
        slots: {
          liang: { icon: 'draw:glow', at: 'handRight', size: 170, hidden },
          deng: { icon: 'light-bulb', at: 'handRight', size: 80, turn: 180 },
        },
        acts: {
          animation: { motion: 'idle', shows: ['liang'] },
          // Her light goes out for whoever is sent away.
          at_2: { motion: 'idle', shows: ['liang'] },
          at_3: { motion: 'idle', shows: ['liang'] },
          at_4: { motion: 'idle', shows: ['liang'] },
          at_5: { motion: 'idle', shows: ['liang'] },
          at_6: { motion: 'idle', shows: ['liang'] },
          at_bye_1: { motion: 'idle', mood: 'bored' },
          at_bye_2: { motion: 'idle', mood: 'bored' },
          at_bye_3: { motion: 'idle', mood: 'bored' },
          at_bye_4: { motion: 'idle', mood: 'bored' },
          at_bye_5: { motion: 'idle', mood: 'bored' },
          at_bye_6: { motion: 'idle', mood: 'bored' },
          at_fail_picked: { motion: 'still', mood: 'shocked' },
          at_early_2: { motion: 'idle', mood: 'bored' },
          at_early_3: { motion: 'idle', mood: 'bored' },
          at_early_4: { motion: 'idle', mood: 'bored' },
          at_lose: { motion: 'still', mood: 'shocked' },
          at_win: { motion: 'point', mood: 'happy', shows: ['liang'] },
          at_win3: { motion: 'idle', mood: 'shy', shows: ['liang'] },
        },
      }),
      { at: [-230, -395], scale: 0.84 },
    ),
    after_fail_picked: figure(host('angry'), { at: [120, -395], scale: 0.94, hidden }),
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
