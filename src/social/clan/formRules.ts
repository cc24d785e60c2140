import { CLAN_NAME_MIN, CLAN_TAG_MAX, CLAN_TAG_MIN } from "@/rules";

/** What a tag keeps of a typed or pasted text. */
export function cleanTag(text: string): string {
  return text
    .toUpperCase()
    .replace(/[^A-Z0-9]/g, "")
    .slice(0, CLAN_TAG_MAX);
}

/** Whether name and tag are long enough to be sent. */
export function isNamed({ name, tag }: { name: string; tag: string }): boolean {
  return name.trim().length >= CLAN_NAME_MIN && tag.length >= CLAN_TAG_MIN;
}
