/*
 * Makes the Date and Intl of a device from two functions that are asked on each use, so a change
 * of clock or zone shows at once. Getters that are not overridden, such as getHours, keep to the
 * zone of the machine that runs the simulation.
 */
import { calendarDateInZone } from '@/domain/time/time-zones'

export const timeZones = ['Europe/Oslo', 'America/Los_Angeles', 'Asia/Tokyo', 'UTC'] as const
export type TimeZone = (typeof timeZones)[number]

/** The globals that know the time and the zone of a device. Both may change while the app runs. */
export function createLocalTime(now: () => number, timeZone: () => TimeZone) {
  class LocalDate extends Date {
    private part(index: number): number {
      const isValid = !Number.isNaN(this.getTime())
      return isValid ? Number(calendarDateInZone(this, timeZone()).split('-')[index]) : Number.NaN
    }

    override getFullYear(): number {
      return this.part(0)
    }

    override getMonth(): number {
      // The calendar date counts months from 1 and Date from 0: 2026-03-02 gives 3, and so 2.
      return this.part(1) - 1
    }

    override getDate(): number {
      return this.part(2)
    }
  }

  // A zone among the caller's options wins, as they are spread last.
  const formatIn = (locale?: string, options?: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat(locale, { timeZone: timeZone(), ...options })
  const international: typeof Intl = Object.create(Object.prototype, Object.getOwnPropertyDescriptors(Intl))
  const DateTimeFormat = new Proxy(Intl.DateTimeFormat, {
    apply: (_, __, [locale, options]) => formatIn(locale, options),
    construct: (_, [locale, options]) => formatIn(locale, options),
  })

  return {
    Date: new Proxy(LocalDate, {
      // Only a Date without arguments takes the simulated time.
      construct: (_, given) => Reflect.construct(LocalDate, given.length > 0 ? given : [now()]),
      get: (_, name) => (name === 'now' ? now : Reflect.get(LocalDate, name)),
    }),
    Intl: Object.assign(international, { DateTimeFormat }),
  }
}
