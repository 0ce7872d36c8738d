export const rirGuidance = {
  effort0: 'No more full repetitions with the same technique. You do not need to attempt and fail the next repetition.',
  effort1: 'Very demanding.',
  effort2: 'Hard, with little margin.',
  effort3: 'Clear effort, with control remaining.',
  effort4: 'You are working, with a comfortable margin.',
  highMargin: 'A comfortable margin.',
  warmup: 'Light effort.',
  squat:
    'You can be out of breath before your legs are done. Count the reps you could still do with the same depth and control.',
  hinge:
    'Your grip or back position can give way before your hips and hamstrings do. Count only the reps you could still do with a secure grip and the same back position.',
  hipExtension:
    'Your glutes can burn well before the limit. Count the reps you could still finish with your hips fully extended, without arching your lower back.',
  press:
    'The weight can feel heavy from the first rep, and one slow rep need not be your last. Count the reps you could still press through the same range, without bouncing or shifting position.',
  row: 'Your arms can tire first, and a little swing makes it seem as if you have more left. Count the reps you could still pull just as far with your torso steady.',
  verticalPull:
    'Tired forearms say little about what your back has left. Count the reps you could still pull just as far down, without leaning back more or jerking.',
  bodyweightPull:
    'Hanging on is tiring in itself, and the last reps can disappear quickly. Count the reps you could still do from the same start to the same height, without kicking or swinging.',
  bodyweightPush:
    'Long sets can burn well before the limit. Count the reps you could still do with the same depth and body position.',
  armIsolation:
    'The burn and the pump often come long before the limit. Count the reps you could still do through the same range, with your upper arm steady and no extra swing.',
  legIsolation:
    'A strong burn can make you stop with several reps left. Count the reps you could still do through the same range, without jerking or lifting your hips.',
  raiseFly:
    'The burn comes early, and momentum easily takes over. Count the reps you could still do along the same arc, with the same elbow bend and no extra swing.',
  calf: 'Calves often burn long before they run out of strength. Count the reps you could still do from the same stretch to the same height, without bouncing.',
  grip: 'Tight forearms and sore skin do not mean that your strength is gone. Count the reps you could still do with the same range and a secure grip.',
  neck: 'Neck work can feel unfamiliar even when it is light, so count the calm reps you could still do with the same range and control. Pain is no cue for RIR: stop if it hurts.',
  core: 'Burning and shaking can come early, and your hips easily take over. Count the reps you could still do with the same range and trunk control, without momentum.',
  explosive:
    'Speed, technique, or balance can end the set before your muscles give out, which makes RIR hard to estimate. Count only reps you could do just as fast and cleanly. If in doubt, choose “Not sure.”',
  complex:
    'Technique, balance, or coordination can end the set before your muscles give out, which makes RIR hard to estimate. Count only reps where you would control every part of the movement. If in doubt, choose “Not sure.”',
  profiles: {
    squat: {
      '0': 'You could not come up from the same depth again. A shallower rep does not count.',
      '1': 'You almost stall on the way up. Watch for your hips shifting or your back giving way.',
      '2': 'The way up is hard and clearly slower, but your depth stays the same.',
      '3': 'Your legs work hard, but you come up in one continuous movement.',
      '4': 'You feel the load, but come up smoothly with no struggle.',
    },
    hinge: {
      '0': 'Another rep would cost you your grip or your back position.',
      '1': 'The lift almost stalls. Watch for a rounding back or a slipping grip.',
      '2': 'The lift is hard and slower, but your range and back position hold.',
      '3': 'It takes clear effort, but your hips drive through without stopping.',
      '4': 'You feel the load, but straighten up smoothly with a secure grip.',
    },
    hipExtension: {
      '0': 'You could not extend your hips fully again. Arching your lower back does not count.',
      '1': 'You barely reach the end position. Watch for your lower back taking over.',
      '2': 'The last part is hard and slow, but your hips still extend fully.',
      '3': 'Your glutes work hard, but you reach the end position without stopping.',
      '4': 'You feel the resistance, but extend your hips smoothly and easily hold the position.',
    },
    press: {
      '0': 'You could not press the weight all the way again without a bounce, help, or a new position.',
      '1': 'The weight almost stops at the hardest point. Watch for an uneven press or extra arching.',
      '2': 'The press is hard and clearly slower, but the range stays the same.',
      '3': 'It takes clear effort, but the weight keeps moving past the hardest point.',
      '4': 'You feel the load, but press smoothly with no struggle.',
    },
    row: {
      '0': 'You could not pull as far again without help from your torso.',
      '1': 'You barely finish the pull. Watch for jerking or a rising torso.',
      '2': 'The end of the pull is hard and slow, but your elbows come just as far back.',
      '3': 'Your back works hard, but the pull is continuous and your torso steady.',
      '4': 'You feel the resistance, but pull smoothly all the way in.',
    },
    verticalPull: {
      '0': 'You could not pull as far down again without leaning back or jerking.',
      '1': 'The pull almost stops near the bottom. Watch for your body weight taking over.',
      '2': 'The pull is hard and slower, but you reach the same low point.',
      '3': 'It takes clear effort, but your elbows travel down without stopping.',
      '4': 'You feel the resistance, but pull down smoothly and return with control.',
    },
    bodyweightPull: {
      '0': 'You could not reach the same height again without kicking or swinging.',
      '1': 'You barely reach the top. Watch for kicking or reaching with your chin.',
      '2': 'The way up is hard and slower, but you start and finish at the same points.',
      '3': 'It takes clear effort, but you rise in one continuous pull.',
      '4': 'You feel your weight, but pull yourself up smoothly with no struggle.',
    },
    bodyweightPush: {
      '0': 'You could not push up from the same depth again without changing your body position.',
      '1': 'You almost stall on the way up. Watch for sagging hips or shoulders.',
      '2': 'The push is hard and slower, but your depth and body position hold.',
      '3': 'It takes clear effort, but you push up without stopping.',
      '4': 'You feel your weight, but push up smoothly and stay steady.',
    },
    armIsolation: {
      '0': 'You could not do another full rep without swinging or help from your shoulder.',
      '1': 'The weight almost stops midway. Watch for a drifting elbow or a swaying torso.',
      '2': 'The rep is hard and slower, but your elbow bends and straightens just as far.',
      '3': 'Your arm works hard and may burn, but the movement is continuous.',
      '4': 'You feel the resistance, but move smoothly with your upper arm steady.',
    },
    legIsolation: {
      '0': 'You could not reach the same end position again without jerking or lifting your hips.',
      '1': 'The movement almost stops before the end. Watch for a shorter range or shifting hips.',
      '2': 'The rep is hard and slower, but you still cover the whole range.',
      '3': 'The muscle works hard and may burn, but the movement is continuous.',
      '4': 'You feel the resistance, but move smoothly all the way out and back.',
    },
    raiseFly: {
      '0': 'You could not complete the same arc again without swinging or bending your elbows more.',
      '1': 'You barely complete the arc. Watch for shrugging or extra swing.',
      '2': 'The arc is hard and slower, but your arms travel just as far.',
      '3': 'It takes clear effort, but your arms follow the arc without stopping.',
      '4': 'You feel the resistance, but guide the weight smoothly both ways.',
    },
    calf: {
      '0': 'You could not reach the same height again without bouncing or help from your knees.',
      '1': 'You barely reach the top. Watch for bouncing or a shorter range.',
      '2': 'The rise is hard and slower, but the stretch and height stay the same.',
      '3': 'Your lower legs work hard and may burn, but you reach the top without stopping.',
      '4': 'You feel the resistance, but move smoothly from full stretch to the top.',
    },
    grip: {
      '0': 'On another rep, your grip would slip or the range would be shorter.',
      '1': 'You barely finish the rep. Watch for opening fingers or help from your arm.',
      '2': 'The rep is hard and slower, but your grip and range hold.',
      '3': 'Your forearms work hard, but the movement is continuous.',
      '4': 'You feel the resistance, but move smoothly with a secure grip.',
    },
    neck: {
      '0': 'You could not do another calm rep through the same range. Pain is no cue for RIR: stop if it hurts.',
      '1': 'The movement almost stops. Watch for jerking or help from your torso. Pain means stop, whatever the RIR.',
      '2': 'The rep is hard and slower, with the same range and control. Pain means stop, whatever the RIR.',
      '3': 'Your neck clearly works, but the movement is calm and continuous. Pain means stop, whatever the RIR.',
      '4': 'You feel the resistance, but move smoothly with no struggle. Pain means stop, whatever the RIR.',
    },
    core: {
      '0': 'You could not do another full rep without momentum or losing your trunk position.',
      '1': 'You barely finish the rep. Watch for an arching back or your hips taking over.',
      '2': 'The rep is hard and slower, but your range and trunk control hold.',
      '3': 'Your core works hard, but the movement is continuous.',
      '4': 'You feel the tension, but move smoothly and breathe with control.',
    },
    explosive: {
      '0': 'Another rep would lack the speed or technique it needs, even if your muscles have more left.',
      '1': 'You barely get enough speed. Watch for late timing or an unsteady finish.',
      '2': 'You work hard to keep the speed up, but your range and technique hold.',
      '3': 'It takes clear effort, but each rep is still quick and in one piece.',
      '4': 'You feel the load, but each rep is fast, crisp, and balanced.',
    },
    complex: {
      '0': 'Your technique or balance would not hold for another full rep, even if your muscles have more left.',
      '1': 'The hardest part almost stalls. Watch for lost balance or skipped positions.',
      '2': 'The movement is hard and slower, but you complete every part the same way.',
      '3': 'It takes clear effort, but the parts still flow into each other.',
      '4': 'You feel the load, but the whole movement is smooth and steady.',
    },
  },
} as const
