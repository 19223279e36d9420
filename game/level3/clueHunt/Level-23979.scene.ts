// A hand comes out of the last stall and asks for paper. A colleague has been hiding from work there for three years.

import { rect } from '../../../art/draw.ts';
import { armWith, drawing, drawProp, moving, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  area,
  backdrop,
  button,
  collage,
  component,
  cover,
  figure,
  group,
  picture,
  words,
} from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy } from './clueHunt.scene.ts';

/**
 * The newcomer through whose eyes the story is told. `rookie1` in the office and `rookie3` in the
 * last room are both made from her, at the same scale, so hair and clothes stay the same from room
 * to room. The bubble `talkRookie` is tied to `rookie3` and has its own fixed position, so it has
 * to be moved by hand if she is.
 */
const rookie = person('schoolgirl', {
  hair: 'ponytail',
  wears: 'blouseAndSkirt',
  color: 'navy',
  acts: { animation: { motion: 'lookAround', mood: 'worried' }, come: { motion: 'wave', mood: 'smug' } },
});
/**
 * Appears in two places: as `hider3` behind the stall door in the last room, and as `hider5` among
 * the figures for wrong answers, where the last question calls him by name through `comes`. Until
 * he is seen there is only his hand, `shenshou`. The bubble `talkHand` lists both in `who`, so the
 * plea for paper and the later welcome use one bubble at one place. The phone is a slot in his
 * right hand and goes wherever he is drawn.
 */
const hider = person('man', {
  hair: 'messy',
  wears: 'hoodie',
  color: 'green',
  mood: 'smug',
  slots: { phone: { icon: 'mobile-phone', at: 'handRight', size: 70 } },
  acts: { animation: { motion: 'phone', mood: 'smug' } },
});
/**
 * Used only as `scolder`, one of the hidden figures kept for wrong answers. He is not tied to a
 * room, which is why he is not in the pictures of any scene. He shares position and scale with
 * `hider5`, so whichever of the two turns up stands in the same place and at the same size.
 */
const manager = person('boss', { hair: 'balding', acts: { animation: { motion: 'argue', mood: 'angry' } } });
/** The wall that the stalls stand at. */
const partition = drawing(
  () => rect(-250, -1100, 500, 1100, '#d3e6ec') + rect(-250, -1100, 12, 1100, '#b4cdd6'),
  () => ({ x: -250, y: -1100, width: 500, height: 1100 }),
);
/**
 * The little card on the key that comes out of the tap. The sign is set in a box of 36 by 32 on a
 * card of 46 by 40, which leaves 5 free on the left and right and 4 above and below. The collage
 * places it at a width of 46, its own width, so it is not scaled there; the finished clue is then
 * shown at 70. The clue's text quotes the sign, so the two must be changed together.
 */
const homeTag = drawing(() => rect(0, 0, 46, 40, '#fff3c4', 6) + written('家', 5, 4, 36, 32, '#8a4b22'));
/** A strip of paper across a door. */
const seal = drawing(
  () =>
    rect(0, 0, 170, 56, '#fff6e3') + rect(0, 0, 170, 5, '#e2c9a0') + written('维修中', 10, 8, 150, 42, '#d8402f', 44),
  () => ({ x: 0, y: -16, width: 170, height: 88 }),
);
/** It comes out under the door. */
const reaching = collage([armWith('hand-with-fingers-splayed'), 0, 0, 250, 180]);
/**
 * Makes one door of the row, closed unless `open` is given. An open door also gets a light beyond
 * it and starts hidden. Both kinds share position and scale, so `stall(122)` and `stall(122,
 * true)` lie exactly on each other and a door opens by hiding the first and showing the second.
 * Without `open` the spreads add nothing, so a closed door is visible from the start. The doors
 * stand 162 apart, at -40, 122 and 284; tap areas, seal and plant repeat those places as numbers
 * and do not follow a change here.
 */
const stall = (x: number, open?: true) =>
  picture(drawProp('door', { color: 'teal', ...(open && { open: 1, beyond: '#dfeff2' }) }), {
    stands: [x, -209],
    scale: 0.72,
    ...(open && { hidden: true }),
  });
/**
 * The talk with the man in the stall, each line with the x of its text. Lines one and three are
 * his, two and four hers, matching the sides -1, 1, -1, 1 in `chatUpTo`; a fifth line would need a
 * fifth side. The row follows from the index as 190 - 114 * i, so the lines sit at 190, 76, -38
 * and -152. The two drafts above the send button are taken from entries 1 and 3, so what she types
 * is what then appears. Putting a line in front would shift sides and drafts alike.
 */
const CHAT = [
  ['新来的？', -4],
  ['嗯，第一天', 12],
  ['想天天周末吗', 4],
  ['怎么说', 12],
] as const;
/** The phone with so many of the messages. Each picture covers the one before. */
const chatUpTo = (count: number) =>
  picture(
    drawProp('phone', { chat: ([-1, 1, -1, 1] as const).slice(0, count), high: 760 }),
    { at: [0, 20], size: 420, hidden: count > 0 },
    Object.fromEntries(
      CHAT.slice(0, count).map(([text, x], i) => [
        `said${count}${i}`,
        words(text, { letters: 30 }, { at: [x, 190 - 114 * i] }),
      ]),
    ),
  );
/**
 * Says that the manager has called you into a meeting and asks whether to revive. All six
 * questions use it, so any wrong answer in this level costs a life, even at the last door, where
 * the man from the stall comes and not the manager.
 */
const CAUGHT = '您被经理叫去开会了，是否复活';

/**
 * The last room is a chain. Its first five clues light the phone, two messages are sent, the hand
 * comes out, the paper is dragged onto `guishou_box`, and the note appears. `vain` answers whoever
 * tries the paper before knowing the hand. `phone` and `hand` are `unseen` clues laid over things
 * already drawn, so they must stay in line with `phone_light` and `shenshou`. `phone_message`
 * carries `BlockInput`, which keeps taps on the chat from reaching the room behind. Of its screens
 * only `chatUpTo(0)` starts visible within the group; the other four wait for their message.
 */
export default clueHunt({
  id: 23979,
  name: '选错门就完了',
  levelType: '搞笑',
  view: { at: [0, -140], width: 740 },
  TimerNum: 300,
  teller: 'girl',
  bubbles: {
    talkHand: { at: [175, 60], who: ['shenshou', 'hider3'], tail: 'right' },
    talkRookie: { at: [-190, 40], who: 'rookie3', mood: 'happy' },
  },
  lines: {
    paper: ['talkHand', '妹子，有纸吗，我等三年了', 2.5],
    win1: ['talkHand', '欢迎加入，这层还剩一个坑位'],
    win2: ['talkRookie', '前辈，这里有网吗'],
  },
  vain: {
    phone: { brought: 'noUse', else: ['', '手机黑着屏，先找别的'] },
    before_3_hand: {
      paper: ['', '先看看这只手，认清了再给纸'],
      hand: { paper: ['', '先看看这只手，认清了再给纸'] },
    },
    after_3_hand: { paper: ['', '纸要交到那只手里'] },
  },
  sounds: { door: { sound: 'door' }, flush: { sound: 'pour' }, ding: { sound: 'phone' }, tap: { sound: 'splash' } },
  scenes: {
    1: {
      title: '找找失踪的同事',
      opens: ['我上班第一天\n旁边的工位积了三年灰\n人还在领工资', 3.5],
      picture: {
        office: picture(backdrop('office')),
        rookie1: figure(rookie, { at: [-225, -430], scale: 1 }),
        desk1: picture('desk', { stands: [120, -364], scale: 1.15 }),
        seat: picture('officeChair', { stands: [130, -417], scale: 0.9 }),
      },
      clues: {
        chair: clue(
          'icon:spider-web',
          { at: [130, -250], size: 100 },
          '蜘蛛网',
          '椅子上有蜘蛛网，蜘蛛都混成老员工了',
          '点击椅子上的蜘蛛网',
        ),
        chat: clue(
          drawProp('phone', { on: 1 }),
          { stands: [40, -130], size: 66 },
          '工作群',
          '他每天在群里回：马上好',
          '点击桌上的手机，|看完再点一下',
          {
            large: picture(drawProp('phone', { chat: [-1, 1, 1], high: 760 }), { at: [0, 20], size: 420 }),
            said1: words('小赵人呢', { letters: 32 }, { at: [-12, 210] }),
            said2: words('在拉', { letters: 32 }, { at: [12, 96] }),
            said3: words('马上好', { letters: 32 }, { at: [12, -18] }),
          },
        ),
        roll: clue(
          'icon:roll-of-paper',
          { at: [-40, -404], size: 90 },
          '卷纸',
          '公司每月丢三十卷纸，他一个人的量',
          '点击地上的卷纸',
        ),
        medal: clue(
          'icon:trophy',
          { stands: [245, -148], size: 96 },
          '奖杯',
          '奖杯写着：全勤奖，连续三年',
          '点击桌上的奖杯',
        ),
        prints: clue(
          'icon:footprints',
          { at: [270, -404], size: 90 },
          '脚印',
          '脚印只有去厕所的，没有回来的',
          '点击右边的脚印',
        ),
      },
      question: {
        asks: '经理来找小赵，帮他圆一下',
        right: '在开会',
        wrong: '在厕所',
        answer: '在厕所三年？叫他出来开会',
        revive: CAUGHT,
      },
    },
    2: {
      title: '搜查公司厕所',
      opens: ['厕所最里面那间\n三年没人见它开过', 3],
      picture: {
        wall: picture(backdrop('washroom')),
        wall2: picture(partition, { stands: [135, -222] }),
        door_1: stall(-40),
        door_2_close: stall(122),
        door_2_open: stall(122, true),
        door_3_close: stall(284),
        door_3_open: stall(284, true),
        matong: figure(moving({ bowl: 'toilet' }, { still: 'still', animation: 'shake' }), {
          at: [294, -225],
          scale: 0.55,
          hidden: true,
        }),
        drip: picture('icon:droplet', {
          at: [-222, 0],
          size: 24,
          has: [component('NodeAnimation', { size: 12, seconds: 1 })],
        }),
        shuichi: picture('leak', { at: [-222, -15], size: 56, hidden: true }),
        fengtiao_close: picture(seal, { at: [122, -60], angle: 10, size: 140, hidden: true }),
      },
      clues: {
        slipper: clue('slippers', { at: [-240, -404], size: 96 }, '拖鞋', '门口摆着拖鞋，住得挺正式', '点击左边的拖鞋'),
        delivery: clue(
          'icon:takeout-box',
          { at: [300, -404], size: 90 },
          '外卖',
          '外卖备注：放第三间门口，敲两下',
          '点击地上的外卖',
        ),
        seal: clue(
          seal,
          { at: [122, -60], angle: 10, size: 140, unseen: true },
          '封条',
          '封条写着：维修中，胶水是饭粒',
          '点击两次中间那扇门',
        ),
        curtain: clue(
          'icon:potted-plant',
          { at: [294, -72], size: 76, hidden: true },
          '绿植',
          '第三间里养着绿植，比工位上的精神',
          '点击右边的门，|点击门里的绿植',
        ),
        water: clue(
          'icon:fish',
          { at: [294, -145], size: 76, hidden: true },
          '金鱼',
          '马桶里养着金鱼，冲水都绕着走',
          '打开右边的门，|点击冲水按钮，|点击金鱼',
        ),
        mail: clue(
          'icon:closed-mailbox-with-raised-flag',
          { at: [60, -404], size: 100 },
          '信箱',
          '厕所里摆着信箱，信还挺多',
          '点击地上的信箱',
        ),
        rules: clue(
          'icon:clipboard',
          { at: [30, 150], size: 84 },
          '作息表',
          '作息表：九点进，没写几点出',
          '点击墙上的作息表',
        ),
        brush: clue('toothpaste', { at: [-150, 40], size: 84 }, '牙膏', '牙膏挤得很省，打算长住', '点击洗手台上的牙膏'),
        key: clue(
          collage(['icon:key', 0, 0, 84], [homeTag, -34, -34, 46]),
          { at: [-318, 10], size: 70, hidden: true },
          '钥匙',
          '水里冲出把钥匙，牌子上写着：家',
          '点击水龙头，|点击钥匙',
        ),
        rice: clue(
          'icon:pot-of-food',
          { at: [180, -404], size: 90 },
          '饭锅',
          '锅里焖着饭，够他吃到下周',
          '点击地上的饭锅',
        ),
      },
      above: {
        fengtiao: area([130, 260], { at: [122, -110] }),
        door3_click: area([130, 260], { at: [284, -110] }),
        toliet_kg: picture('icon:radio-button', { at: [294, 20], size: 72, hidden: true }),
        faucet_click: picture('faucet', { at: [-245, 50], size: 90 }),
      },
      question: {
        asks: '经理在外面敲门，说什么',
        right: '有人',
        wrong: '没人',
        answer: '没人？没人你说什么话',
        revive: CAUGHT,
      },
    },
    3: {
      title: '把纸递给他',
      opens: ['第三间是住的，他去第一间上厕所\n敲了敲隔板，说纸用完了', 3.5],
      picture: {
        inside: picture(backdrop('washroom', 'evening')),
        wall3: picture(partition, { stands: [296, -316], tint: '#ffe6dc' }),
        shenshou: figure(moving({ hand: reaching }, { still: 'still', animation: 'shake' }), {
          at: [170, -395],
          hidden: true,
        }),
        panel: picture(drawProp('door', { color: 'teal' }), { stands: [170, -311], scale: 1.05 }),
        panelOpen: picture(drawProp('door', { color: 'teal', open: 1, beyond: '#dfeff2' }), {
          stands: [170, -311],
          scale: 1.05,
          hidden: true,
        }),
        hider3: figure(hider, { at: [175, -440], scale: 0.95, hidden: true }),
        rookie3: figure(rookie, { at: [-235, -440], scale: 1 }),
        phone_dark: picture('phone', { at: [-60, -380], size: 60 }),
        phone_light: picture(drawProp('phone', { on: 1 }), { at: [-60, -380], size: 60, hidden: true }),
      },
      clues: {
        pillow: clue(
          'pillow',
          { at: [285, -400], size: 118 },
          '枕头',
          '枕头都塞到门外来了，是记忆棉的',
          '点击右下角的枕头',
        ),
        games: clue(
          'icon:video-game',
          { at: [60, -404], size: 84 },
          '手柄',
          '手柄按键都磨平了，这才叫敬业',
          '点击地上的手柄',
        ),
        poster: clue('poster', { at: [-5, 160], size: 100 }, '海报', '海报写着：坚持就是胜利', '点击镜子上的海报'),
        plans: clue(
          'icon:spiral-calendar',
          { at: [-140, 160], size: 96 },
          '年历',
          '年历划掉了三本，还有二十七本退休',
          '点击镜子上的年历',
        ),
        bill: clue('icon:receipt', { at: [316, 60], size: 84 }, '账单', '水费账单寄给了第三间', '点击右边的账单'),
        phone: clue(
          drawProp('phone', { on: 1 }),
          { at: [-60, -404], size: 84, unseen: true },
          '手机',
          '他在群里加了我，备注：自己人',
          '找齐五条线索，|点击亮起来的手机，|按两次发送',
        ),
        hand: clue(
          armWith('hand-with-fingers-splayed'),
          { at: [170, -350], size: 90, unseen: true, hidden: true },
          '手',
          '这手三年没敲过键盘，保养得真好',
          '找齐六条线索，|点击伸出来的手',
        ),
        note: clue(
          'icon:page-facing-up',
          { at: [97, -342], size: 72, hidden: true },
          '纸条',
          '门缝里塞出来一句话：外面有四扇门',
          '拖动纸巾到那只手，|点击纸条',
        ),
      },
      above: {
        guishou_box: area([160, 140], { at: [170, -320] }),
        paper: picture('icon:roll-of-paper', { stands: [-135, -14], size: 84, hidden: true }),
        phone_message: group(
          {
            screen: chatUpTo(0),
            message1: chatUpTo(1),
            message2: chatUpTo(2),
            message3: chatUpTo(3),
            message4: chatUpTo(4),
            draft1: words(CHAT[1][0], { letters: 30 }, { at: [-36, -288], hidden: true }),
            draft2: words(CHAT[3][0], { letters: 30 }, { at: [-36, -288], hidden: true }),
            btn_send: button('发送', [240, 96], { at: [0, -205], hidden: true }),
          },
          { hidden: true, z: 1, has: [component('BlockInput')] },
        ),
        corridor: group(
          {
            gloom: cover({ opacity: 150 }),
            doorAhead: picture(drawProp('door', { color: 'orange' }), { at: [0, -40], scale: 1.5 }),
            doorWide: picture(drawProp('door', { color: 'orange', open: 1, beyond: '#fff3c4' }), {
              at: [0, -40],
              scale: 1.5,
              hidden: true,
            }),
          },
          { hidden: true, z: 1 },
        ),
      },
      question: [
        {
          asks: '第一扇门：加班室\n第二扇门：茶水间',
          right: '茶水间',
          wrong: '加班室',
          answer: '来得正好，这堆表格你拿着',
          revive: CAUGHT,
        },
        {
          asks: '第三扇门：会议室\n第四扇门：仓库',
          right: '仓库',
          wrong: '会议室',
          answer: '坐下，会议预计开到后天',
          revive: CAUGHT,
        },
        {
          asks: '经理问你刚往里递的什么',
          right: '给客户的样品',
          wrong: '卷纸',
          answer: '卷纸也算公司财产，交出来',
          revive: CAUGHT,
        },
        {
          asks: '最后一扇门上写着：维修中',
          right: '敲两下',
          wrong: '推门就进',
          answer: '谁这么没礼貌，这是我家',
          comes: 'hider5',
          revive: CAUGHT,
        },
      ],
    },
  },
  wrong: {
    scolder: figure(manager, { at: [0, -600], scale: 1.1, hidden: true }),
    hider5: figure(hider, { at: [0, -600], scale: 1.1, hidden: true }),
    grabs: picture('icon:hand-with-fingers-splayed', { at: [0, -260], size: 300, hidden: true }),
  },
  kill: struckBy('exerciseBook'),
});
