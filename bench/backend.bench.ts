/*
 * Measures the backend with the reference history: first and unchanged synchronisations and the
 * logging of sets over HTTP, then the progress of drills by a direct call. The first
 * synchronisations run on short-lived servers of their own, before the server that the other HTTP
 * figures share. That server is closed before the direct measurement opens the backend itself. A
 * reply with a status other than 200 throws and so ends the whole measurement.
 */
import { once } from 'node:events'
import { Agent, type IncomingMessage, request } from 'node:http'
import { buffer } from 'node:stream/consumers'
import { gunzipSync } from 'node:zlib'
import { isoDateOfUtcMs, millisecondsPerDay } from '@/domain/basics/calendar-dates'
import type { SyncClientResponse } from '@/domain/sync/sync-client'
import { createBackend } from '../server/backend'
import { runChange } from '../server/calls/revisions'
import { routines, systemDrill } from '../server/history/routines'
import { inTurn } from '../server/history/seeded-random'
import { createIdentity } from '../server/identity/identities'
import { startLocalServer } from '../server/local-server'
import { drillProgressOf } from '../server/training/figures/day-comparisons'
import { earlierTrainingOf } from '../server/training/figures/earlier-training'
import { listDayIds } from '../server/training/store/day-lists'
import { requireDay } from '../server/training/store/day-store'
import { type Figure, percentile, timed } from './figures'
import { referenceHistory, referenceNowMs } from './reference-history'

const ownWeight = { value: 80, unit: 'kg' }
const setsPerWorkout = 16

/** Asks over HTTP as a browser does, and times each call up to its last byte. */
function connect(url: string, bearer: string) {
  // Later calls can reuse the connection, so their times need not include opening one. Each call
  // of connect makes its own agent, and thus starts without a connection.
  const agent = new Agent({ keepAlive: true })
  const headers = { authorization: `Bearer ${bearer}`, 'accept-encoding': 'gzip' }
  return async <Reply>(path: string, body: object, method = 'POST'): Promise<{ ms: number; reply: Reply }> => {
    const text = JSON.stringify(body)
    const start = performance.now()
    const sent = request(url + path, { method, agent, headers: { ...headers, 'content-length': text.length } }).end(
      text,
    )
    const [response] = (await once(sent, 'response')) as [IncomingMessage]
    const content = await buffer(response)
    // The clock stops before unzipping and parsing, which are the client's work and not the
    // server's.
    const ms = performance.now() - start
    const reply = String(response.headers['content-encoding'] ? gunzipSync(content) : content)
    if (response.statusCode !== 200) throw new Error(`${path} gave ${response.statusCode}: ${reply}`)
    return { ms, reply: JSON.parse(reply) }
  }
}

type Send = ReturnType<typeof connect>

const median = (durations: readonly number[]) => percentile(durations, 0.5)
const inMs = (name: string, value: number, goal: number): Figure => ({ name, value, goal, unit: 'ms' })

/** Logs a workout of the lifter's most trained drills, and deletes it again. */
async function timeSets(send: Send, dayId: string, startMs: number): Promise<number[]> {
  // Minutes count from the start of the workout. The day is registered at minute 0 and the set at
  // place 5 at minute 6.
  const at = (minute: number) => new Date(startMs + minute * 60_000).toISOString()
  await send('/add_day', { dayId, date: isoDateOfUtcMs(startMs), entryMode: 'live', registeredAt: at(0), ownWeight })
  const durations: number[] = []
  for (let place = 0; place < setsPerWorkout; place++) {
    // Four sets in a row share a drill: places 0 to 3 take the main drill of routine 0, places 12
    // to 15 that of routine 3.
    const drillId = systemDrill(inTurn(routines, Math.floor(place / 4)).main).id
    // The place makes these ids differ within a day, and the round in the day's id makes them
    // differ between rounds, as in today-3-5.
    const identity = { dayId, drillId, clientExerciseId: `${dayId}-${place}`, clientMutationId: `${dayId}-${place}` }
    const set = { ...identity, registeredAt: at(place + 1), repetitions: 8, load: ownWeight, rir: 2 }
    durations.push((await send('/add_exercise', set)).ms)
  }
  // Without this, every round would leave a workout behind and the next would meet a longer
  // history. Neither adding nor deleting the day is part of the durations.
  await send('/delete_day', { dayId }, 'DELETE')
  return durations
}

/**
 * Ten rounds of 16 sets give 160 durations for each account, while the backdated day gives 16.
 * Medians of 6 ms and 4 ms would make the ratio 1.5. The newcomer's profile is saved before its
 * first set, outside the timing.
 */
async function measureSets(send: Send, sendAsNewcomer: Send): Promise<Figure[]> {
  await sendAsNewcomer('/save_user_profile', { bodyVariant: 'male', ownWeight })
  const full: number[] = []
  const empty: number[] = []
  // In turns, so that a busy machine slows both alike.
  for (let round = 0; round < 10; round++) {
    full.push(...(await timeSets(send, `today-${round}`, referenceNowMs - 3_600_000)))
    empty.push(...(await timeSets(sendAsNewcomer, `today-${round}`, referenceNowMs - 3_600_000)))
  }
  // One hour before the reference time leaves room for a workout of 16 minutes; this one instead
  // lies 60 days back, with later training after it.
  const backdated = await timeSets(send, 'forgotten', referenceNowMs - 60 * millisecondsPerDay)
  return [
    inMs('/add_exercise', median(full), 20),
    inMs('/add_exercise, 95th percentile', percentile(full, 0.95), 20),
    inMs('/add_exercise, on a day two months back', median(backdated), 20),
    { name: '/add_exercise, against an empty account', value: median(full) / median(empty), goal: 2, unit: '×' },
  ]
}

/**
 * The first call asks without a key and gets the one that the 200 timed calls send back. Nothing
 * may change the account in between.
 */
async function measureUnchangedSync(send: Send): Promise<Figure> {
  const { reply } = await send<SyncClientResponse>('/sync_client', {})
  const durations: number[] = []
  for (let run = 0; run < 200; run++) {
    const answer = await send<SyncClientResponse>('/sync_client', { knownClientDataKey: reply.manifest?.clientDataKey })
    // A full reply must not be counted as an unchanged one, so it ends the run.
    if (!answer.reply.unchanged) throw new Error('The synchronisation found a change')
    durations.push(answer.ms)
  }
  return inMs('An unchanged /sync_client', median(durations), 2)
}

/** Each on a server that has just opened its database, and so remembers nothing of the account. */
async function measureFirstSync(): Promise<Figure> {
  const { options, bearer } = referenceHistory()
  const durations: number[] = []
  for (let run = 0; run < 5; run++) {
    const server = await startLocalServer({ ...options, port: 0 })
    // The new agent has no connection yet, so opening one is part of this time.
    durations.push((await connect(server.url, bearer)('/sync_client', {})).ms)
    await server.close()
  }
  return inMs('A first full /sync_client', median(durations), 500)
}

/** Each run takes another workout, so that nothing is remembered of the days before it. */
function measureDrillProgress(): Figure {
  const { options, userId } = referenceHistory()
  const { db } = createBackend(options)
  // The time is fixed to that of the history, so the result does not shift with the day on which
  // the benchmark runs.
  const call = { db, userId, nowMs: referenceNowMs, nowIso: new Date(referenceNowMs).toISOString() }
  // The days are read before the clock starts. Only looking up the earlier training and comparing
  // with it are timed.
  const days = listDayIds(call)
    .dayIds.slice(0, 15)
    .map((dayId) => requireDay(call, dayId))
  let run = 0
  const figure = runChange(call, (change) =>
    timed('Of /add_exercise, the progress of its drills', 5, () => {
      // The counter lives outside the timed function, so each run moves on to the next of the
      // fifteen days.
      const day = inTurn(days, run++)
      return drillProgressOf(day, earlierTrainingOf(change, day))
    }),
  )
  db.close()
  return figure
}

/**
 * Adds an account without any workouts and returns its bearer token. The token is issued after the
 * database is closed, so issuing must not come to depend on an open one.
 */
function createNewcomer(): string {
  const { db, identity } = createBackend(referenceHistory().options)
  const newcomer = createIdentity(db, { provider: 'development', email: null, emailVerified: false, createdAt: 0 })
  db.close()
  return identity.tokens.issueSessionToken(newcomer)
}

/**
 * The newcomer is created while the server is already running, through a second backend with
 * options from the reference history.
 */
export async function measure(): Promise<Figure[]> {
  const { options, bearer } = referenceHistory()
  const firstSync = await measureFirstSync()
  const server = await startLocalServer({ ...options, port: 0 })
  const send = connect(server.url, bearer)
  const figures = [
    firstSync,
    await measureUnchangedSync(send),
    ...(await measureSets(send, connect(server.url, createNewcomer()))),
  ]
  await server.close()
  return [...figures, measureDrillProgress()]
}
