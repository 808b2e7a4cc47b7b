import Close from 'lucide-react-native/icons/x';
import User from 'lucide-react-native/icons/user';
import { useState } from 'react';

import { CustomButton } from '@/components/buttons';
import { CustomDropDown } from '@/components/CustomDropDown';
import { CustomTextInput } from '@/components/CustomTextInput';
import { DateTimePicker } from '@/components/DateTimePicker';
import { Toggle } from '@/components/Toggle';
import { citizenshipCountries } from '@/config/tables/countries';
import { getFormattedDate, type Day } from '@/utils/dates';
import { get18YearsBackDateForBirthDate } from '@/utils/timing';

import { Sample, Shelf } from './Shelf';

const countries = Object.keys(citizenshipCountries);

export function Forms() {
  const [name, setName] = useState('');
  const [country, setCountry] = useState('');
  const [title, setTitle] = useState('Mr');
  const [birthday, setBirthday] = useState<Day>();
  const [isOn, setIsOn] = useState(true);
  const [isPicking, setIsPicking] = useState(false);
  return (
    <Shelf>
      <Sample name="Text fields">
        <CustomTextInput
          header="Name"
          requiredField
          placeHolder="As on your PAN card"
          value={name}
          onChangeText={setName}
          autoComplete="name"
          showDropDown
          dropDownTitle="Title"
          dropDownText={title}
          dropDownList={['Mr', 'Mrs', 'Ms']}
          onSelectOption={(choice) => setTitle(String(choice))}
          showRightView={!!name}
          rightImage={Close}
          rightLabel="Clear the name"
          rightAction={() => setName('')}
          showBottomText
          bottomText="(Max 50 character limit)"
        />
        <CustomTextInput
          header="Password"
          secureTextEntry
          value={name}
          onChangeText={setName}
          showLeftView
          leftImage={User}
        />
        <CustomTextInput header="PIN code" keyboardType="number-pad" value="560001" showRightView isLoading />
      </Sample>
      <Sample name="Drop-downs">
        <CustomDropDown
          title="Country"
          showHeader
          requiredField
          showSearchBar
          placeholderText="Select your country"
          selectorText={country}
          listData={countries}
          onSelectOption={(choice, position) => setCountry(`${position}: ${choice}`)}
        />
        <CustomDropDown title="State" showHeader listData={undefined} emptyMessage="Please select Country First" />
      </Sample>
      <Sample name="Switch">
        <Toggle label="Unlock with a finger" isOn={isOn} onChange={setIsOn} />
      </Sample>
      <Sample name="Date">
        <CustomButton
          text={birthday ? getFormattedDate(birthday) : 'Date of birth'}
          onPress={() => setIsPicking(true)}
        />
        <DateTimePicker
          showPicker={isPicking}
          selectedDate={birthday ?? get18YearsBackDateForBirthDate()}
          maximumDate={get18YearsBackDateForBirthDate()}
          close={() => setIsPicking(false)}
          onDateChange={setBirthday}
        />
      </Sample>
    </Shelf>
  );
}
